/*
 * Shows a link that opens the form for a new pricing and delivery line, or nothing for people
 * without write permission and for contracts whose source is PARTNER. The form is given no
 * priceline, which is what makes it add a line instead of changing one.
 */
import type { MinimalCashContractFragment } from "@/collection/graphql/generated";
import { Button } from "@/components/ro-ru/button";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { IconContainer } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useBoolean } from "@/hooks";
import { useContractPermissions } from "../list-state/useContractPermissions";
import { PricingAndDeliveryModal } from ".";

const styles = kitStyleSheet.create({
  label: { display: "inline-flex", alignItems: "center", gap: Spacing.xsmall },
  ring: { border: `1px solid ${UIColors.blue}`, borderRadius: "50%" },
});

/** Adds a line to a contract of the farm's own. */
export const AddPricingAndDeliveryButton = ({
  contract,
}: {
  contract: MinimalCashContractFragment;
}) => {
  const { canWrite } = useContractPermissions();
  const [isOpen, { off: close, on: open }] = useBoolean();
  // This test stands below the hooks, because React needs them called in the same order also in a
  // render that draws nothing.
  if (!canWrite() || contract.dataSource === "PARTNER") return null;
  const { css } = kitStyleSheet;
  return (
    <>
      <Button color="primary" link onClick={open}>
        <span className={css(styles.label)}>
          <IconContainer className={css(styles.ring)} icon="add" size="regular" />
          Add Pricing & Delivery
        </span>
      </Button>
      {isOpen && <PricingAndDeliveryModal contract={contract} onClose={close} />}
    </>
  );
};
