/*
 * Builds the menu of a planned crop from the user's rights and the crop's own settings. Logging
 * contracts and viewing details navigate to other pages, editing opens a modal through the page
 * context, and deletion is handed back to the parent.
 */
import type { MarketedCropFragment } from "@/collection/graphql/generated";
import { useMarketingPageContext } from "@/components/marketing";
import { type OptionShape, PopoverButton } from "@/components/ro-ru/button";
import { usePermissions } from "@/hooks";
import { addressOf } from "@/lib/addressOf";
import { History } from "@/lib/history";

interface CardHeaderPopoverProps {
  marketedCrop: MarketedCropFragment;
  onDeleteRequest: () => void;
}

/** What can be done with a marketed crop. */
export const CardHeaderPopover = ({ marketedCrop, onDeleteRequest }: CardHeaderPopoverProps) => {
  const { canDelete, canWrite } = usePermissions();
  const { openCropEditModal } = useMarketingPageContext();
  const { id, year } = marketedCrop;
  // Returns a handler instead of navigating at once, since the options are built on every render
  // and must act only when chosen.
  const open = (address: string) => () => History.navigate(address, { trigger: true });
  const getForm = (page: string) => addressOf.marketedCropContracts(year, id, page);

  // Offered together or not at all: the crop must allow speculative contracts and the user must be
  // able to write contracts.
  const contracts: OptionShape[] = [
    { label: "Log futures contract", onSelect: open(getForm("futures/new")) },
    { label: "Log options contract", onSelect: open(getForm("options/new")) },
  ];
  const edit: OptionShape = {
    label: "Edit crop",
    // The context may have no such function, and then choosing this does nothing.
    onSelect: () => openCropEditModal?.(marketedCrop),
  };
  const deletion: OptionShape = {
    color: "danger",
    label: "Delete crop",
    onSelect: onDeleteRequest,
  };
  return (
    <PopoverButton
      primary
      options={[
        ...(marketedCrop.allowsSpeculativeContracts && canWrite("contracts") ? contracts : []),
        ...(canWrite("marketing") ? [edit] : []),
        { label: "View details", onSelect: open(addressOf.marketedCrop(year, id)) },
        ...(canDelete("marketing") ? [deletion] : []),
      ]}
    />
  );
};
