import { useReading } from "../../useReading";
import { getAgreements } from "../queries/getAgreements";

/** The agreements on the given fields, or all of the farm's. */
export const useAgreements = (fields?: number[]) =>
  useReading(getAgreements, { errorPolicy: "all", keepsFormer: false, variables: { fields } });
