/*
 * Works out which crops are selected, which options the menu lists for a search text, and what the
 * selection becomes when crops are added. The caller owns the selection as ids and gets changes
 * back as whole crops; only the kind of list is state here.
 */
import { uniqBy } from "lodash-es";
import { useCallback, useMemo, useState } from "react";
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
  // The joined ids serve as a key by content: a caller that passes a new array [3, 5] on each
  // render still gives "3,5", so the selection and the options aren't worked out again.
  const chosenIds = ids.join();
  const value = useMemo(() => {
    const chosen = new Set(chosenIds.split(",").map(Number));
    return fieldCrops.filter(({ id }) => chosen.has(id));
  }, [chosenIds, fieldCrops]);

  // The text is a parameter, so findFirstCrops can ask for another text than the one on display.
  const findOptions = useCallback(
    (text: string) => {
      const source = { chosen: new Set(value.map(({ id }) => id)), fieldCrops, search: text };
      return optionType === "fields"
        ? { groups: buildFieldGroupOptions({ ...source, fields }), commodities: [] }
        : { groups: [], commodities: buildFieldCropGroupOptions(source) };
    },
    [fieldCrops, fields, optionType, value],
  );
  const options = useMemo(() => findOptions(search), [findOptions, search]);

  /** The crops of the first line that can be chosen. */
  const findFirstCrops = (text: string) => {
    const { commodities, groups } = findOptions(text);
    // Fields that have no crop yet are passed over.
    const first = groups.flatMap((group) => group.fields).find(({ crop }) => crop);
    return first?.crop ? [first.crop] : (commodities[0]?.fieldCrops ?? []);
  };

  return {
    // Adds to the selection, and a crop chosen already is not added twice; handleChange replaces
    // the whole selection instead.
    addFieldCrops: (...crops: ChooserFieldCropFragment[]) =>
      onChange(uniqBy([...value, ...crops], "id")),
    findFirstCrops,
    handleChange: onChange,
    options,
    optionType,
    setOptionType,
    value,
  };
};
