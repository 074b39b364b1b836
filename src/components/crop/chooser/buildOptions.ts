import { groupBy, keyBy, orderBy, sortBy, uniqBy } from "lodash-es";
import type {
  BasicFieldFragment,
  ChooserCommodityFragment,
  ChooserFieldCropFragment,
} from "@/collection/graphql/generated";

type Group = { id: number; name: string };

/** A crop that can be chosen, or a field that has none in the crop year. */
export interface FieldItem {
  crop?: ChooserFieldCropFragment;
  field: BasicFieldFragment;
}

export interface GroupOption {
  group: Group;
  fields: FieldItem[];
  totalFields: number;
  containsCrops: boolean;
}

/** All crops of one commodity. */
export interface CommodityOption {
  acreage: number;
  commodity: ChooserCommodityFragment;
  fieldCrops: ChooserFieldCropFragment[];
  name: string;
}

interface OptionSource {
  fieldCrops: readonly ChooserFieldCropFragment[];
  /** The ids of the chosen crops. */
  chosen: ReadonlySet<number>;
  search: string;
}

const ungrouped: Group = { id: -1, name: "Ungrouped fields" };

const createTextCheck = (search: string) => {
  const text = search.trim().toLowerCase();
  return (name: string | undefined) => name?.toLowerCase().includes(text) ?? false;
};

const createGroupOption = (group: Group, items: readonly FieldItem[]): GroupOption => ({
  group,
  fields: sortBy(items, [({ field }) => field.name, ({ crop }) => crop?.commodity.name]),
  totalFields: uniqBy(items, ({ field }) => field.id).length,
  containsCrops: items.some(({ crop }) => crop),
});

/** What can still be chosen, by the groups of the fields. Fields without a group come last. */
export const buildFieldGroupOptions = ({
  chosen,
  fieldCrops,
  fields,
  search,
}: OptionSource & { fields: readonly BasicFieldFragment[] }): GroupOption[] => {
  const fits = createTextCheck(search);
  const grown = new Set(fieldCrops.map(({ field }) => field.id));
  const items: FieldItem[] = [
    ...fieldCrops.filter(({ id }) => !chosen.has(id)).map((crop) => ({ crop, field: crop.field })),
    ...fields.filter(({ id }) => !grown.has(id)).map((field) => ({ field })),
  ].filter((item: FieldItem) => fits(item.field.name) || fits(item.crop?.commodity.name));

  const groups = keyBy(
    items.flatMap(({ field }) => field.group ?? []),
    "id",
  );
  const { none = [], ...grouped } = groupBy(items, ({ field }) => field.group?.id ?? "none");
  const options = Object.entries(grouped).flatMap(([id, members]) => {
    const group = groups[id];
    return group ? createGroupOption(group, members) : [];
  });
  const sorted = sortBy(options, ({ group }) => group.name);
  return none.length ? [...sorted, createGroupOption(ungrouped, none)] : sorted;
};

/** Whole commodities, as long as one of their crops is not chosen. */
export const buildFieldCropGroupOptions = ({
  chosen,
  fieldCrops,
  search,
}: OptionSource): CommodityOption[] => {
  const fits = createTextCheck(search);
  const options = Object.values(groupBy(fieldCrops, ({ commodity }) => commodity.id)).flatMap(
    (crops) => {
      const [first] = crops;
      if (!first || crops.every(({ id }) => chosen.has(id))) return [];
      const { commodity } = first;
      // In thousandths, so that the sum is exact.
      const acreage = crops.reduce((sum, crop) => sum + Math.round(crop.acreage * 1000), 0) / 1000;
      return { acreage, commodity, fieldCrops: crops, name: commodity.name };
    },
  );
  return orderBy(
    options.filter(({ name }) => fits(name)),
    ({ name }) => name.toLowerCase(),
  );
};
