/*
 * Turns a contract's subtype into text by merging the texts of three enums into one lookup.
 */
import type {
  CashContractType,
  FuturesContractType,
  OptionsContractType,
} from "@/collection/graphql/generated";
import { useUnits } from "@/collection/graphql/units";

interface ContractSubtypeCopyProps {
  subtype: CashContractType | FuturesContractType | OptionsContractType;
  product?: string | null;
}

/** A contract's kind in words, followed by its product. */
export const ContractSubtypeCopy = ({ subtype, product }: ContractSubtypeCopyProps) => {
  const { getEnumKeyValues } = useUnits();
  const texts = {
    ...getEnumKeyValues("CashContractType"),
    ...getEnumKeyValues("FuturesContractType"),
    ...getEnumKeyValues("OptionsContractType"),
  };
  // React renders null, undefined and "" as nothing, so a contract without a product ends after
  // its kind.
  return [texts[subtype], product && ` - ${product}`];
};
