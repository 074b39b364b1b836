/*
 * Reads the pricelines of one contract and draws them as a table, one row for each line, with a
 * button for adding a line below. Each column gets its cell from the priceline through its draw
 * function, and the cells that need the contract's type or unit are handed the contract as well.
 * Two columns depend on the user: additional adjustments on an enterprise feature, and the edit
 * button on write permission.
 */
import { getPricelines } from "@/collection/graphql/contracts";
import type { MinimalCashContractFragment } from "@/collection/graphql/generated";
import { useReading } from "@/collection/graphql/useReading";
import { GreyColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing } from "@/components/ro-ru/constants";
import { ReadingView } from "@/components/ro-ru/feedback";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { DataTable } from "@/components/ro-ru/table";
import { useEnterpriseFeature } from "@/hooks";
import { formatCurrency } from "@/lib/format";
import { ContractQuantity } from "../cells/ContractQuantity";
import { PriceWithSubtext } from "../cells/PriceWithSubtext";
import { useContractPermissions } from "../list-state/useContractPermissions";
import { AddPricingAndDeliveryButton } from "./AddPricingAndDeliveryButton";
import { EditLineButton } from "./EditLineButton";
import { LineDeliveryRange } from "./LineDeliveryRange";

/**
 * The box draws the outer border and clips the table to its rounded corners, so the last row gives
 * up its own bottom line. The outer cells keep their wider padding below 1400px too: the
 * first-of-type and last-of-type selectors are more specific than the plain td and th in the media
 * query.
 */
const styles = kitStyleSheet.create({
  box: {
    marginBottom: Spacing.regular,
    border: Borders.dark,
    borderRadius: BorderRadius.large,
    overflow: "hidden",
    "& table": { margin: 0 },
    "& tr > :first-of-type": { paddingLeft: Spacing.small },
    "& tr > :last-of-type": { paddingRight: Spacing.small },
    "& tr:last-of-type > td": { borderBottom: "none" },
    "& thead": { backgroundColor: GreyColors.smoke97 },
    "& th": { verticalAlign: "bottom", whiteSpace: "normal" },
    "@media (max-width: 1400px)": {
      "& td, & th": { paddingLeft: Spacing.xxsmall, paddingRight: Spacing.xxsmall },
      "& td, & th, & th button": { fontSize: "0.8rem" },
    },
  },
  add: { textAlign: "right" },
});

// What is said last is missed least.
const hiddenFirst = { "@media (max-width: 1150px)": { display: "none" } };
/**
 * At 1140px only the columns with hiddenFirst are gone; from 1130px down these go as well. The
 * style also lets long location names wrap.
 */
const hiddenNext = {
  whiteSpace: "normal",
  "@media (max-width: 1130px)": { display: "none" },
} as const;

/** How a contract is priced and delivered, line by line. */
export const PricingAndDeliveryArea = ({ contract }: { contract: MinimalCashContractFragment }) => {
  const lines = useReading(getPricelines, { variables: { id: contract.id } });
  // Columns that don't apply are passed as false in their place, which keeps the order of the
  // others fixed.
  const hasAdditions = useEnterpriseFeature("zenthra_plus");
  const { canWrite } = useContractPermissions();
  const { css } = kitStyleSheet;
  // The add button stands outside the ReadingView, so it doesn't wait for the lines to be read.
  return (
    <section>
      <h3>{"Pricing & Delivery"}</h3>
      <ReadingView of={lines} subject="Its prices">
        {({ getPricelines: pricelines }) => (
          <div className={css(styles.box)}>
            <DataTable
              columns={[
                {
                  heading: "NUMBER",
                  // Only a missing number becomes dashes; a 0 would be kept.
                  draw: ({ lineNumber }) => lineNumber ?? "--",
                  style: hiddenFirst,
                },
                {
                  heading: "DELIVERY",
                  // The contract is needed for the last day: a SPOT contract of 3 June whose line
                  // has no end date shows 3 June as the end, while other types show no end date.
                  draw: (priceline) => (
                    <LineDeliveryRange contract={contract} priceline={priceline} />
                  ),
                },
                {
                  heading: "LOCATION",
                  draw: ({ deliveryLocation }) => deliveryLocation?.publicName ?? "--",
                  style: hiddenNext,
                },
                {
                  heading: "AMOUNT",
                  draw: ({ quantityPriced }) => (
                    <ContractQuantity contract={contract} quantity={quantityPriced} />
                  ),
                  type: "number",
                },
                {
                  heading: "FUTURES PRICE",
                  // Price and status belong together: the form treats a price as typed by somebody
                  // only when its status is final, so the cell is given both.
                  draw: ({ futuresPrice, futuresPriceStatus }) => (
                    <PriceWithSubtext price={futuresPrice} status={futuresPriceStatus} />
                  ),
                  type: "number",
                },
                {
                  heading: "BASIS",
                  draw: ({ basis, basisStatus }) => (
                    <PriceWithSubtext price={basis} status={basisStatus} />
                  ),
                  type: "number",
                },
                {
                  heading: "ADJ",
                  // An adjustment has no status beside it here, so it is formatted directly and
                  // not drawn with PriceWithSubtext.
                  draw: ({ adjustments }) => formatCurrency(adjustments, 4),
                  type: "number",
                },
                Boolean(hasAdditions) && {
                  heading: "ADDTL ADJ",
                  draw: ({ additionalAdjustments, additionalAdjustmentsStatus }) => (
                    <PriceWithSubtext
                      price={additionalAdjustments}
                      status={additionalAdjustmentsStatus}
                    />
                  ),
                  type: "number",
                },
                {
                  heading: "CASH PRICE",
                  draw: ({ cashPrice, cashPriceStatus }) => (
                    <PriceWithSubtext price={cashPrice} status={cashPriceStatus} />
                  ),
                  type: "number",
                },
                {
                  heading: "FUTURES MONTH",
                  draw: ({ underlying }) => underlying ?? "--",
                  type: "number",
                },
                canWrite() && {
                  heading: "",
                  // The form opened here gets this row's priceline and so changes it. The button
                  // is also there for PARTNER contracts, where the form disables most of its
                  // fields.
                  draw: (priceline) => (
                    <EditLineButton contract={contract} link priceline={priceline} />
                  ),
                  type: "number",
                },
              ]}
              getKey={({ id }) => id}
              isCompact
              values={pricelines}
            />
          </div>
        )}
      </ReadingView>
      <div className={css(styles.add)}>
        <AddPricingAndDeliveryButton contract={contract} />
      </div>
    </section>
  );
};
