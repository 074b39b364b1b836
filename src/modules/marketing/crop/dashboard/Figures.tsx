import type { CommodityFragment, ProgressSectionFragment } from "@/collection/graphql/generated";
import { CommodityYieldUnit } from "@/components/units";
import { formatCurrency } from "@/lib/format";
import { number, percentage } from "@/lib/marketing-format";

type Amount = number | null | undefined;

interface OfCommodity {
  commodity: CommodityFragment;
}

export const WholeDollars = ({ amount }: { amount: Amount }) => (
  <strong>{formatCurrency(amount, 0)}</strong>
);

export const PerAcre = ({ amount }: { amount: Amount }) => (
  <>
    <WholeDollars amount={amount} /> / ac
  </>
);

/** The price of a bushel, or of what else the crop is counted in. */
export const PerUnit = ({ amount, commodity }: OfCommodity & { amount: Amount }) => (
  <CommodityYieldUnit
    amount={<strong>{formatCurrency(amount)}</strong>}
    commodity={commodity}
    per="unit"
  />
);

/** How much of the production a section is: "46% · 12,500 bu". */
export const ShareOfProduction = ({
  commodity,
  section,
}: OfCommodity & { section: ProgressSectionFragment }) => (
  <CommodityYieldUnit
    amount={`${percentage(section.percentage)} · ${number(section.quantity)}`}
    commodity={commodity}
  />
);
