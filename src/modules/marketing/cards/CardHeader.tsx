/*
 * Shows the crop's badge, name and irrigation mark, and picks the actions by whether the crop has
 * a plan. A planned crop gets a link to its details and a popover menu, and an unplanned one gets
 * the buttons to plan or remove it. Deleting takes two steps: the popover only asks for it, which
 * sets a flag here, and the flag mounts the modal that does the work.
 */
import { useState } from "react";
import { Button } from "@/components/ro-ru/button";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { CropBadge } from "@/components/ro-ru/crop-badge";
import { IconContainer } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useBoolean, usePermissions } from "@/hooks";
import { addressOf } from "@/lib/addressOf";
import { CardHeaderPopover } from "./CardHeaderPopover";
import { cardStyles } from "./cardStyles";
import { DeleteCropModal } from "./DeleteCropModal";
import { MarketingCropCardButtons } from "./MarketingCropCardButtons";
import { isPlan, type ShownCrop } from "./ShownCrop";

const styles = kitStyleSheet.create({
  marks: {
    display: "flex",
    alignItems: "center",
    gap: Spacing.xsmall,
    marginBottom: Spacing.xsmall,
  },
  irrigation: { display: "flex", alignItems: "center", gap: Spacing.xxsmall },
  icon: { color: UIColors.blue },
  actions: { display: "flex", flexShrink: 0, alignItems: "center", gap: Spacing.xsmall },
});

/** Which crop a card tells of, and the ways on from there. */
export const CardHeader = ({ marketedCrop }: { marketedCrop: ShownCrop }) => {
  const { commodity, name, year } = marketedCrop;
  // Not every kind of shown crop has this field, so its presence is tested before it is read. A
  // crop without it counts as not irrigated.
  const isIrrigated = "irrigated" in marketedCrop && marketedCrop.irrigated;
  // The flag lives beside the popover and not inside it, so the modal does not depend on the menu
  // staying open.
  const [isDeleting, { on: askToDelete, off: keep }] = useBoolean();
  // Held here because the modal unmounts when it closes. After typing "DEL" and cancelling, the
  // next opening starts with "DEL" again.
  const [typed, setTyped] = useState("");
  // The right to delete is checked again beside the flag, so a raised flag alone does not show the
  // modal.
  const { canDelete } = usePermissions();
  const { css } = kitStyleSheet;
  return (
    <div className={css(cardStyles.header)}>
      <div>
        <div className={css(styles.marks)}>
          <CropBadge abbr={commodity.abbr} color={commodity.color} />
          {isIrrigated && (
            <span className={css(styles.irrigation, cardStyles.irrigated)}>
              <IconContainer className={css(styles.icon)} icon="irrigation" size="regular" />
              Irrigated
            </span>
          )}
        </div>
        <h3 className={css(cardStyles.title)}>{name}</h3>
      </div>
      {isPlan(marketedCrop) ? (
        <div className={css(styles.actions)}>
          <Button color="primary" hollow href={addressOf.marketedCrop(year, marketedCrop.id)}>
            View details
          </Button>
          <CardHeaderPopover marketedCrop={marketedCrop} onDeleteRequest={askToDelete} />
          {isDeleting && canDelete("marketing") && (
            <DeleteCropModal
              cropId={marketedCrop.id}
              onClose={keep}
              onType={setTyped}
              typed={typed}
            />
          )}
        </div>
      ) : (
        <MarketingCropCardButtons marketedCrop={marketedCrop} />
      )}
    </div>
  );
};
