/*
 * Holds the columns that the futures and options tables share, so that both start and end alike.
 * Each column turns a contract into a cell with draw and names the property to sort by; a table
 * puts its own columns in between.
 */
import type {
  ContractListSummaryFragment,
  FuturesContractFragment,
  OptionsContractFragment,
} from "@/collection/graphql/generated";
import { ContractStatusCopy, ContractSubtypeCopy } from "@/components/copy";
import { UIColors } from "@/components/ro-ru/colors";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { dollarFormat, formatCommas, formatDate } from "@/lib/marketing-format";
import { IncludeToggle, type IncludeToggleProps } from "./IncludeToggle";

/**
 * The draw functions take either kind, so they may read only fields that both have.
 */
type Contract = FuturesContractFragment | OptionsContractFragment;

/**
 * The type has a blue of its own, which would hide the pale colour of an excluded row;
 * excludedType therefore fades the blue itself.
 */
const styles = kitStyleSheet.create({
  type: { color: UIColors.blue, whiteSpace: "nowrap" },
  excludedType: { color: "hsla(210, 76%, 49%, 0.4)" },
});

/**
 * Both tables format money through this, so zero and missing amounts look the same in each.
 */
export const dollars = (amount?: number | null) => dollarFormat(amount, { returnZero: true });

/** What both kinds of contracts tell first. `edit` changes a contract. */
export const getLeadingColumns = (
  edit: IncludeToggleProps["edit"],
  { totalQuantity }: ContractListSummaryFragment,
) =>
  [
    {
      heading: "Include",
      // The edit function differs by kind, which is why the columns are built by a function.
      draw: (contract: Contract) => <IncludeToggle contract={contract} edit={edit} />,
    },
    {
      heading: "Type",
      // Without a contract type the cell stays empty.
      draw: ({ contractType, enabled }: Contract) =>
        contractType && (
          <span className={kitStyleSheet.css(styles.type, !enabled && styles.excludedType)}>
            <ContractSubtypeCopy subtype={contractType} />
          </span>
        ),
      sortBy: "contractType",
    },
    {
      heading: "Status",
      draw: ({ contractStatus }: Contract) => <ContractStatusCopy status={contractStatus} />,
      sortBy: "contractStatus",
    },
    {
      heading: "Booked",
      draw: ({ contractDate }: Contract) => formatDate(contractDate),
      sortBy: "contractDate",
    },
    {
      heading: "Ref. contract",
      // Shows "--" if the contract has no underlying or that has no short name.
      draw: ({ underlying }: Contract) => underlying?.shortName ?? "--",
      sortBy: "underlying.shortName",
    },
    {
      heading: "Qty",
      // Sorts by the raw quantity, not the text with commas. A total of 15000 reads "Total
      // 15,000".
      draw: ({ quantity }: Contract) => formatCommas(quantity),
      sortBy: "quantity",
      total: `Total ${formatCommas(totalQuantity)}`,
      type: "number",
    },
  ] as const;

/**
 * Stands alone because it follows the columns of each kind.
 */
export const expirationColumn = {
  heading: "Expiration",
  draw: ({ expirationDate }: Contract) => formatDate(expirationDate),
  sortBy: "expirationDate",
} as const;
