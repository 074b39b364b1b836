import { createContext, useContext } from "react";
import type { CommodityFragment } from "@/collection/graphql/generated";
import type { CommodityField, CommodityFormValues } from "./CommodityFormValues";
import type { GenericOption } from "./useCommoditiesUnitsOptions";

export interface CommodityFormState {
  /** What is wrong with a field, once the user has left it or the server has refused it. */
  errorFor: (field: CommodityField) => string | null;
  /** What keeps the form from being saved, whether the user has been there or not. */
  obstacleFor: (field: CommodityField) => string | undefined;
  /** The user closes the form: what it has sent shall not be stored any more. */
  giveUp: () => void;
  isNew: boolean;
  isSaving: boolean;
  isValid: boolean;
  loading: boolean;
  mergeValues: (changes: CommodityFormValues) => void;
  /** Gives the stored commodity, or nothing after a failure, of which the user has been told. */
  save: () => Promise<CommodityFragment | null>;
  seedUnits: GenericOption[];
  seedUnitTypes: GenericOption[];
  touch: (field: CommodityField) => void;
  values: CommodityFormValues;
  yieldUnitOptions: GenericOption[];
}

export const CommodityFormContext = createContext<CommodityFormState | null>(null);

/** The commodity that the surrounding form edits. */
export const useCommodityForm = (): CommodityFormState => {
  const form = useContext(CommodityFormContext);
  if (!form) throw new Error("Invalid context: CommodityFormContext expected");
  return form;
};
