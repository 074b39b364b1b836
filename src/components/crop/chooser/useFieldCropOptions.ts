import { uniqBy } from "lodash-es";
import { useMemo, useState } from "react";
import type { BasicFieldFragment, ChooserFieldCropFragment } from "@/collection/graphql/generated";
import { buildFieldCropGroupOptions, buildFieldGroupOptions } from "./buildOptions";

export type OptionType = "fields" | "fieldCrops";

interface FieldCropOptionsInput {
  fields: readonly BasicFieldFragment[];
  fieldCrops: readonly ChooserFieldCropFragment[];
  onChange: (crops: readonly ChooserFieldCropFragment[]) => void;
  search: string;
  /** The ids of the chosen crops. */
  value: readonly number[];
}

/** What the menu offers, and how a choice changes the selection. */
export const useFieldCropOptions = ({
  fieldCrops,
  fields,
  onChange,
  search,
  value: ids,
}: FieldCropOptionsInput) => {
  const [optionType, setOptionType] = useState<OptionType>("fields");
  const chosenIds = ids.join();
  const value = useMemo(() => {
    const chosen = new Set(chosenIds.split(",").map(Number));
    return fieldCrops.filter(({ id }) => chosen.has(id));
  }, [chosenIds, fieldCrops]);

  const options = useMemo(() => {
    const source = { chosen: new Set(value.map(({ id }) => id)), fieldCrops, search };
    return optionType === "fields"
      ? { groups: buildFieldGroupOptions({ ...source, fields }), commodities: [] }
      : { groups: [], commodities: buildFieldCropGroupOptions(source) };
  }, [fieldCrops, fields, optionType, search, value]);

  return {
    addFieldCrops: (...crops: ChooserFieldCropFragment[]) =>
      onChange(uniqBy([...value, ...crops], "id")),
    handleChange: onChange,
    options,
    optionType,
    setOptionType,
    value,
  };
};
