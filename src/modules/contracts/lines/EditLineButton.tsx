/*
 * Draws an Edit button and, while it is open, the form filled from the given line. The open state
 * lives in the button itself, so each row or card that draws one opens its own form.
 */
import type {
  MinimalCashContractFragment,
  PricelineFragment,
} from "@/collection/graphql/generated";
import { Button, type ButtonProps } from "@/components/ro-ru/button";
import { useBoolean } from "@/hooks";
import { PricingAndDeliveryModal } from ".";

interface EditLineButtonProps extends Pick<ButtonProps, "hollow" | "link" | "size"> {
  contract: MinimalCashContractFragment;
  priceline: PricelineFragment;
}

/** Opens a line's form. */
export const EditLineButton = ({ contract, priceline, ...look }: EditLineButtonProps) => {
  const [isOpen, { off: close, on: open }] = useBoolean();
  return (
    <>
      <Button {...look} color="primary" onClick={open}>
        Edit
      </Button>
      {isOpen && (
        <PricingAndDeliveryModal contract={contract} onClose={close} priceline={priceline} />
      )}
    </>
  );
};
