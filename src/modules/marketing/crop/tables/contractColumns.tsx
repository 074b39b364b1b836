import type {
  FuturesContractFragment,
  OptionsContractFragment,
} from "@/collection/graphql/generated";
import { ContractStatusCopy, ContractSubtypeCopy } from "@/components/copy";
import { UIColors } from "@/components/ro-ru/colors";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { dollarFormat, formatCommas, formatDate } from "@/lib/marketing-format";

type Contract = FuturesContractFragment | OptionsContractFragment;

const styles = kitStyleSheet.create({
  type: { color: UIColors.blue, whiteSpace: "nowrap" },
  excludedType: { color: "hsla(210, 76%, 49%, 0.4)" },
});

export const dollars = (amount?: number | null) => dollarFormat(amount, { returnZero: true });

export const tellTotalQuantity = (quantity: number) => `Total ${formatCommas(quantity)}`;

/** What both kinds of contracts tell first. */
export const leadingColumns = [
  {
    heading: "Type",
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
    draw: ({ underlying }: Contract) => underlying?.shortName ?? "--",
    sortBy: "underlying.shortName",
  },
] as const;

export const expirationColumn = {
  heading: "Expiration",
  draw: ({ expirationDate }: Contract) => formatDate(expirationDate),
  sortBy: "expirationDate",
} as const;
