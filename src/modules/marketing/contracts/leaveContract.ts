import { History } from "@/lib/history";
import type { ContractCrop, ContractKind } from "./contractKinds";

interface LeftContract {
  crop: Pick<ContractCrop, "id">;
  isEdited: boolean;
  kind: ContractKind;
  year: number;
}

/** Goes from a contract's page to where the contract is listed. */
export const leaveContract = ({ crop, isEdited, kind, year }: LeftContract) => {
  // A crop's page tells of its cash contracts.
  const page = isEdited && kind === "cash" ? "" : "/contracts";
  History.navigate(`marketing/${year}/${crop.id}${page}`, { trigger: true });
};
