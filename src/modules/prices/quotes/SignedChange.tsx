import { RedGreenText } from "@/components/marketing";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { roundDecimal } from "@/lib/decimal";
import { dollarFormat } from "@/lib/format";

const { still } = kitStyleSheet.create({ still: { color: "#999" } });

/** A change of price with its sign; grey where there is none of a cent. */
export const SignedChange = ({ value }: { value?: number | null }) => {
  const change = roundDecimal(Number(value) || 0, 2);
  const amount = dollarFormat(change, { returnZero: true });
  if (!change) return <span className={kitStyleSheet.css(still)}>+{amount}</span>;
  return <RedGreenText value={change}>{change > 0 ? `+${amount}` : amount}</RedGreenText>;
};

/** The distance to the price of the nearest contract, which has none. */
export const Spread = ({ value }: { value?: number | null }) =>
  value ? <SignedChange value={value} /> : <span className={kitStyleSheet.css(still)}>--</span>;
