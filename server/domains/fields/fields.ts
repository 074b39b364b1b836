import type { Domain, Resolver } from "../../domain.ts";
import { invalid } from "../../refusal.ts";
import type { Visit } from "../../visit.ts";
import { cropResolvers } from "./cropResolvers.ts";
import { type CropRecord, saveCrop } from "./cropRules.ts";
import { fieldResolvers } from "./fieldResolvers.ts";
import { saveField } from "./fieldRules.ts";

const byName = new Intl.Collator("en", { numeric: true, sensitivity: "base" });

const removeRelated = (visit: Visit, types: string[], field: string, id: number) => {
  for (const type of types) {
    for (const record of visit.records.related(type, field, id)) visit.remove(type, record.id);
  }
};

/** Whether such work was done for the crop. A planting date tells of planting. */
const hasSeen = (crop: CropRecord, categories: readonly string[], { records }: Visit) => {
  if (crop.plantingDate && categories.includes("PLANTING")) return true;
  return records
    .related("Activity", "crop", crop.id)
    .filter(({ status }) => status === "DONE")
    .map(({ type }) => records.get("ActivityType", type)?.category)
    .some((category) => categories.includes(String(category)));
};

const getFieldCrops: Resolver = (_, args, visit) => {
  const { activityTypeCategories: categories, commodities, fields, years } = args;
  const crops = visit.records.list<CropRecord>("Crop", {
    commodity: commodities,
    cropYear: years,
    field: fields,
  });
  return categories ? crops.filter((crop) => hasSeen(crop, categories, visit)) : crops;
};

/** The farm's land, what grows on it, and the groups that its people put it in. */
export const fields: Domain = {
  rights: { read: "fields", write: "fields", delete: "fields" },
  records: {
    Field: {
      save: saveField,
      removed: ({ id }, visit) => {
        removeRelated(visit, ["Activity", "Crop", "FieldLayer"], "field", id);
        removeRelated(visit, ["Note"], "fieldId", id);
      },
    },
    Crop: {
      save: saveCrop,
      removed: ({ id }, visit) => removeRelated(visit, ["Activity", "FieldLayer"], "crop", id),
    },
    FieldGroup: {
      save: ({ name }) => {
        if (!String(name ?? "").trim()) throw invalid({ name: "required" });
        return { name };
      },
      removed: ({ id }, { records }) => {
        for (const field of records.related("Field", "group", id)) {
          records.update("Field", field.id, { group: null });
        }
      },
    },
  },
  resolvers: {
    Query: {
      getFields: (_, __, { records }) =>
        records.list<{ name: string }>("Field").toSorted((a, b) => byName.compare(a.name, b.name)),
      getFieldCrops,
    },
    Crop: cropResolvers,
    Field: fieldResolvers,
  },
};
