import type { MinimalCashContractFragment } from "@/collection/graphql/generated";
import { ContractStatusCopy } from "@/components/copy";
import { Button } from "@/components/ro-ru/button";
import { GreyColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { formatDate } from "@/lib/format";
import { CardRow } from "../cells/CardRow";
import { ContractQuantity } from "../cells/ContractQuantity";
import { ContractStatus } from "../cells/ContractStatus";
import { ContractType } from "../cells/ContractType";
import { MarketedCropLink } from "../cells/MarketedCropLink";
import { Price } from "../cells/Price";
import { useContractPermissions } from "../list-state/useContractPermissions";

interface ContractDetailsProps {
  contract: MinimalCashContractFragment;
  onEdit: () => void;
}

const styles = kitStyleSheet.create({
  // Only one half has a heading, and the rows of both stand beside each other.
  halves: { display: "flex", alignItems: "flex-end", gap: Spacing.xxlarge },
  half: { flex: "1 1 0", minWidth: 0, "&& > div": { borderColor: GreyColors.smoke80 } },
  heading: { margin: `0 0 ${Spacing.xsmall}`, textTransform: "uppercase" },
  edit: { marginTop: Spacing.regular, textAlign: "right" },
});
const { css } = kitStyleSheet;

const pricingTips = {
  ongoing: "The pricing for the contract is ongoing. Displayed is the current market value.",
  complete: "Pricing is complete. Displayed is the final cash cash price for the contract.",
};

/** All that is known of a contract beside its lines. */
export const ContractDetails = ({ contract, onEdit }: ContractDetailsProps) => {
  const { canWrite } = useContractPermissions();
  const { contractStatus, marketedCrop } = contract;
  return (
    <>
      <div className={css(styles.halves)}>
        <div className={css(styles.half)}>
          <h4 className={css(styles.heading)}>Details</h4>
          <CardRow title="Buyer">{contract.buyer || "--"}</CardRow>
          <CardRow title="Contract Number">{contract.contractNumber || "--"}</CardRow>
          <CardRow title="Commodity">{contract.commodity?.name ?? "--"}</CardRow>
          <CardRow title="Booked Date">{formatDate(contract.contractDate)}</CardRow>
          <CardRow title="Type">
            <ContractType contract={contract} />
          </CardRow>
          <CardRow title="Contract Status">
            <ContractStatus>
              <ContractStatusCopy status={contractStatus} />
            </ContractStatus>
          </CardRow>
        </div>
        <div className={css(styles.half)}>
          <CardRow
            title="Pricing"
            help={contractStatus === "OPEN" ? pricingTips.ongoing : pricingTips.complete}
          >
            <Price contract={contract} />
          </CardRow>
          <CardRow title="Quantity Contracted">
            <ContractQuantity contract={contract} quantity={contract.quantity} />
          </CardRow>
          <CardRow title="Quantity Delivered">
            <ContractQuantity contract={contract} quantity={contract.quantityDelivered} />
          </CardRow>
          <CardRow title="Quantity Canceled">
            <ContractQuantity contract={contract} quantity={contract.quantityCanceled} />
          </CardRow>
          <CardRow title="Quantity Priced">
            <ContractQuantity contract={contract} quantity={contract.quantityPriced} />
          </CardRow>
          <CardRow
            title="Marketing Crop"
            help="Create new Marketing Crops in the Marketing feature"
          >
            {marketedCrop ? <MarketedCropLink marketedCrop={marketedCrop} /> : "--"}
          </CardRow>
        </div>
      </div>
      {canWrite() && (
        <div className={css(styles.edit)}>
          <Button color="primary" hollow onClick={onEdit}>
            Edit Details
          </Button>
        </div>
      )}
    </>
  );
};
