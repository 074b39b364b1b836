/*
 * Draws one priceline as a card of titled rows, with much the same content as a row of the table
 * in PricingAndDeliveryArea. The card reads nothing from the server: contract and priceline come
 * from the parent, and hooks only decide about the additional adjustment and the edit button. A
 * change to what a line shows usually has to be made in both places.
 */
import type {
  MinimalCashContractFragment,
  PricelineFragment,
} from "@/collection/graphql/generated";
import { BorderRadius, Borders, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useEnterpriseFeature } from "@/hooks";
import { CardRow } from "../cells/CardRow";
import { ContractQuantity } from "../cells/ContractQuantity";
import { PriceWithSubtext } from "../cells/PriceWithSubtext";
import { useContractPermissions } from "../list-state/useContractPermissions";
import { EditLineButton } from "./EditLineButton";
import { LineDeliveryRange } from "./LineDeliveryRange";

interface PricingAndDeliverySubCardProps {
  /**
   * Passed on to the delivery range, the quantity and the edit form, which all need more than the
   * line itself holds.
   */
  contract: MinimalCashContractFragment;
  priceline: PricelineFragment;
}

const styles = kitStyleSheet.create({
  card: { padding: Spacing.small, border: Borders.regular, borderRadius: BorderRadius.large },
  edit: { marginTop: Spacing.xsmall, textAlign: "center" },
});

/** A line of a contract on a phone. */
export const PricingAndDeliverySubCard = ({
  contract,
  priceline,
}: PricingAndDeliverySubCardProps) => {
  // Values that are shown by themselves are taken out here. Prices stay on priceline, where each
  // is read next to its status.
  const { adjustments, basis, deliveryLocation, lineNumber, quantityPriced, underlying } =
    priceline;
  // The same feature switches the matching column of the table, so both views agree on who sees
  // additional adjustments.
  const hasAdditions = useEnterpriseFeature("zenthra_plus");
  const { canWrite } = useContractPermissions();
  const { css } = kitStyleSheet;
  // Dashes stand for null or undefined only; a basis or adjustment of 0 is passed on as 0.
  return (
    <div className={css(styles.card)}>
      <div>
        <CardRow title="Number">{lineNumber ?? "--"}</CardRow>
        <CardRow title="Delivery">
          <LineDeliveryRange contract={contract} priceline={priceline} />
        </CardRow>
        <CardRow title="Location">{deliveryLocation?.publicName ?? "--"}</CardRow>
        <CardRow title="Amount">
          <ContractQuantity contract={contract} quantity={quantityPriced} />
        </CardRow>
        <CardRow title="Future Price">
          <PriceWithSubtext price={priceline.futuresPrice} status={priceline.futuresPriceStatus} />
        </CardRow>
        <CardRow title="Basis">{basis ?? "--"}</CardRow>
        <CardRow title="Adjustment">{adjustments ?? "--"}</CardRow>
        {hasAdditions && (
          <CardRow title="Addtl Adjustment">
            <PriceWithSubtext
              price={priceline.additionalAdjustments}
              status={priceline.additionalAdjustmentsStatus}
            />
          </CardRow>
        )}
        <CardRow title="Cash Price">
          <PriceWithSubtext price={priceline.cashPrice} status={priceline.cashPriceStatus} />
        </CardRow>
        <CardRow title="Futures Month">{underlying ?? "--"}</CardRow>
      </div>
      {canWrite() && (
        <div className={css(styles.edit)}>
          <EditLineButton contract={contract} hollow priceline={priceline} size="sm" />
        </div>
      )}
    </div>
  );
};
