import type { AgreementRevenueSource } from "@/collection/graphql/generated";
import { Choice } from "./Choice";

const sources: { label: string; value: AgreementRevenueSource }[] = [
  { label: "Hunting", value: "HUNTING" },
  { label: "Mining", value: "MINING" },
  { label: "Oil", value: "OIL" },
  { label: "Wind", value: "WIND" },
  { label: "Easement", value: "EASEMENT" },
  { label: "Conservation", value: "CONSERVATION" },
  { label: "Other", value: "OTHER" },
];

/** What the land earns beside its crops. */
export const RevenueSourceFieldset = () => <Choice name="revenueSource" options={sources} />;
