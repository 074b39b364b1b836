import { addressOf } from "@/lib/addressOf";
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
  const isOnCropPage = isEdited && kind === "cash";
  const getAddress = isOnCropPage ? addressOf.marketedCrop : addressOf.marketedCropContracts;
  History.navigate(getAddress(year, crop.id), { trigger: true });
};
