import { useUnits } from "@/collection/graphql/units";
import { Choice } from "./Choice";

/** What the land earns beside its crops. */
export const RevenueSourceFieldset = () => (
  <Choice name="revenueSource" options={useUnits().getEnumAsOptions("AgreementRevenueSource")} />
);
