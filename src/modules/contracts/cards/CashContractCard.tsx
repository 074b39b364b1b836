/*
 * Draws one contract as a card: number, logo and menu on top, the main figures below, and a button
 * that opens the full view. The card's own state is just whether that view is open. An edit begun
 * there is passed up through `onEdit`, whereas the menu brings its own form.
 */
import type { MinimalCashContractFragment } from "@/collection/graphql/generated";
import { Button } from "@/components/ro-ru/button";
import { BorderRadius, Borders, Mixins, Spacing } from "@/components/ro-ru/constants";
import { loadModal } from "@/components/ro-ru/modal";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useBoolean } from "@/hooks";
import { Dots } from "../actions/Dots";
import { CardRow } from "../cells/CardRow";
import { ContractDeliveryDateRange } from "../cells/ContractDeliveryDateRange";
import { ContractQuantity } from "../cells/ContractQuantity";
import { ContractType } from "../cells/ContractType";
import { PartnerLogo } from "../cells/PartnerLogo";
import { Price } from "../cells/Price";

const ContractCardModal = loadModal(
  async () => (await import("./ContractCardModal")).ContractCardModal,
);

interface CashContractCardProps {
  contract: MinimalCashContractFragment;
  /**
   * Called by the edit button of the full view, not by the menu.
   */
  onEdit: () => void;
}

/**
 * A long title is cut off instead of wrapped, and its `maxWidth` leaves room for the logo and the
 * menu, which the automatic margin pushes to the right end.
 */
const styles = kitStyleSheet.create({
  card: {
    padding: Spacing.regular,
    borderRadius: BorderRadius.large,
    boxShadow: Borders.tableRow,
  },
  header: { display: "flex", alignItems: "center", gap: Spacing.xsmall },
  title: { ...Mixins.cutOff, flexGrow: 1, maxWidth: "65%", margin: 0 },
  end: { display: "flex", alignItems: "center", gap: Spacing.xsmall, marginLeft: "auto" },
  view: { marginTop: Spacing.small, textAlign: "center" },
});

/** A contract on a phone, with its main figures. */
export const CashContractCard = ({ contract, onEdit }: CashContractCardProps) => {
  // Belongs to this card, so an open full view goes away when the card is unmounted.
  const [isExpanded, { off: close, on: open }] = useBoolean();
  const { css } = kitStyleSheet;
  // An empty buyer becomes dashes through `||`, while `??` does so for the commodity only when its
  // name is null or undefined. The full view is mounted just while it is open, so cards that are
  // merely listed don't ask for price lines.
  return (
    <div className={css(styles.card)}>
      <div className={css(styles.header)}>
        <h2 className={css(styles.title)}>{contract.contractNumber}</h2>
        <div className={css(styles.end)}>
          <PartnerLogo contract={contract} />
          <Dots contract={contract} />
        </div>
      </div>
      <div>
        <CardRow title="Buyer">{contract.buyer || "--"}</CardRow>
        <CardRow title="Commodity">{contract.commodity?.name ?? "--"}</CardRow>
        <CardRow title="Delivery">
          <ContractDeliveryDateRange
            endDate={contract.deliveryEndDate}
            startDate={contract.deliveryStartDate}
          />
        </CardRow>
        <CardRow title="Type">
          <ContractType contract={contract} />
        </CardRow>
        <CardRow title="Quantity Contracted">
          <ContractQuantity contract={contract} quantity={contract.quantity} />
        </CardRow>
        <CardRow title="Quantity Priced">
          <ContractQuantity contract={contract} quantity={contract.quantityPriced} />
        </CardRow>
        <CardRow title="Pricing">
          <Price contract={contract} />
        </CardRow>
      </div>
      <div className={css(styles.view)}>
        <Button color="primary" hollow onClick={open} size="mn">
          View
        </Button>
      </div>
      {isExpanded && <ContractCardModal contract={contract} onClose={close} onEdit={onEdit} />}
    </div>
  );
};
