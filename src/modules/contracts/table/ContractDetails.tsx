import type { ReactNode } from "react";
import type { MinimalCashContractFragment } from "@/collection/graphql/generated";
import { ContractStatusCopy } from "@/components/copy";
import { Button } from "@/components/ro-ru/button";
import { Borders, Mixins, Spacing, Typography } from "@/components/ro-ru/constants";
import { HelpTip } from "@/components/ro-ru/help-tip";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { formatDate } from "@/lib/format";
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
  half: { flex: "1 1 0", minWidth: 0 },
  heading: { margin: `0 0 ${Spacing.xsmall}`, textTransform: "uppercase" },
  row: {
    display: "flex",
    alignItems: "center",
    justifyContent: "space-between",
    gap: Spacing.regular,
    height: 42,
    ":not(:first-of-type)": { borderTop: Borders.dark },
  },
  label: { display: "flex", alignItems: "center", gap: Spacing.xxsmall, flexShrink: 0 },
  value: { ...Mixins.cutOff, minWidth: 0, fontWeight: Typography.weights.medium },
  edit: { marginTop: Spacing.regular, textAlign: "right" },
});
const { css } = kitStyleSheet;

interface DetailProps {
  children: ReactNode;
  label: string;
  tip?: string;
}

const Detail = ({ children, label, tip }: DetailProps) => (
  <div className={css(styles.row)}>
    <span className={css(styles.label)}>
      {label}
      {tip && <HelpTip message={tip} />}
    </span>
    <span className={css(styles.value)}>{children}</span>
  </div>
);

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
          <Detail label="Buyer">{contract.buyer || "--"}</Detail>
          <Detail label="Contract Number">{contract.contractNumber || "--"}</Detail>
          <Detail label="Commodity">{contract.commodity?.name ?? "--"}</Detail>
          <Detail label="Booked Date">{formatDate(contract.contractDate)}</Detail>
          <Detail label="Type">
            <ContractType contract={contract} />
          </Detail>
          <Detail label="Contract Status">
            <ContractStatus>
              <ContractStatusCopy status={contractStatus} />
            </ContractStatus>
          </Detail>
        </div>
        <div className={css(styles.half)}>
          <Detail
            label="Pricing"
            tip={contractStatus === "OPEN" ? pricingTips.ongoing : pricingTips.complete}
          >
            <Price contract={contract} />
          </Detail>
          <Detail label="Quantity Contracted">
            <ContractQuantity contract={contract} quantity={contract.quantity} />
          </Detail>
          <Detail label="Quantity Delivered">
            <ContractQuantity contract={contract} quantity={contract.quantityDelivered} />
          </Detail>
          <Detail label="Quantity Canceled">
            <ContractQuantity contract={contract} quantity={contract.quantityCanceled} />
          </Detail>
          <Detail label="Quantity Priced">
            <ContractQuantity contract={contract} quantity={contract.quantityPriced} />
          </Detail>
          <Detail label="Marketing Crop" tip="Create new Marketing Crops in the Marketing feature">
            {marketedCrop ? <MarketedCropLink marketedCrop={marketedCrop} /> : "--"}
          </Detail>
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
