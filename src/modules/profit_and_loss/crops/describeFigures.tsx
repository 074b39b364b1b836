import type { ReactNode } from "react";
import type { CommodityFragment } from "@/collection/graphql/generated";
import { CommodityYieldUnit } from "@/components/units";
import { dollarFormat } from "@/lib/marketing-format";

/** The figures of a category, or of all. */
export interface Figures {
  perAcre: number | null;
  perUnit: number | null;
  total: number;
  /** The server's percentage, or that of the whole. */
  share: number;
}

/** A row's cells. A phone has room for the figure of an acre and the share. */
export const describeFigures = (
  { perAcre, perUnit, share, total }: Figures,
  commodity: CommodityFragment,
  isPhone: boolean,
): ReactNode[] => {
  const ofAcre = perAcre && `${dollarFormat(perAcre)} / ac`;
  const percentage = share && `${share}%`;
  const ofAll = total && dollarFormat(total);
  // Without land, the whole takes the place of an acre's part.
  if (isPhone) return [perAcre === null ? ofAll : ofAcre, percentage];
  const ofUnit = perUnit && (
    <CommodityYieldUnit amount={dollarFormat(perUnit)} commodity={commodity} per="unit" />
  );
  return [ofAcre, ofUnit, ofAll, percentage];
};
