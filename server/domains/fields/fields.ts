/*
 * Declares how the farm's fields, crops and field groups are saved, removed and queried. The save
 * hooks check what is sent, while the removed hooks tidy up the records that pointed at what is
 * gone. Records that make no sense without their field or crop go with it; others stay and merely
 * lose the reference.
 */
import type { Domain, Resolver } from "../../domain.ts";
import { invalid } from "../../refusal.ts";
import type { Visit } from "../../visit.ts";
import { keepAcres } from "../agreements/agreementLand.ts";
import { cropResolvers } from "./cropResolvers.ts";
import { type CropRecord, saveCrop } from "./cropRules.ts";
import { hasSeen } from "./cropWork.ts";
import { fieldResolvers } from "./fieldResolvers.ts";
import { saveField } from "./fieldRules.ts";

/**
 * Compares digits as numbers and ignores case, so "Field 2" comes before "field 10".
 */
const byName = new Intl.Collator("en", { numeric: true, sensitivity: "base" });

/**
 * Finds the dependants through the name of the field that holds the id, which differs by type:
 * notes use "fieldId", crops and activities use "field".
 */
const removeRelated = (visit: Visit, types: string[], field: string, id: number) => {
  for (const type of types) {
    for (const record of visit.records.related(type, field, id)) visit.remove(type, record.id);
  }
};

const getFieldCrops: Resolver = (_, args, { records }) => {
  const { activityTypeCategories: categories, commodities, fields, years } = args;
  const crops = records.list<CropRecord>("Crop", {
    commodity: commodities,
    cropYear: years,
    field: fields,
  });
  // Without categories the filter on past work is skipped altogether, and the crops found by
  // commodity, year and field are the answer.
  return categories ? crops.filter((crop) => hasSeen(crop, categories, records)) : crops;
};

/** The farm's land, what grows on it, and the groups that its people put it in. */
export const fields: Domain = {
  rights: { read: "fields", write: "fields", delete: "fields" },
  records: {
    Field: {
      save: saveField,
      removed: (field, visit) => {
        removeRelated(visit, ["Note"], "fieldId", field.id);
        removeRelated(visit, ["Activity", "Crop", "FieldLayer"], "field", field.id);
        keepAcres(field, visit);
      },
    },
    Crop: {
      save: saveCrop,
      removed: ({ id }, visit) => {
        removeRelated(visit, ["Activity", "FieldLayer"], "crop", id);
        // What was seen on the field stays true.
        for (const note of visit.records.related("Note", "cropId", id)) {
          visit.records.update("Note", note.id, { cropId: null });
        }
      },
    },
    FieldGroup: {
      save: ({ name }) => {
        // A missing, null or blank name is refused. Only this check trims: the name is handed on
        // as it was typed.
        if (!String(name ?? "").trim()) throw invalid({ name: "required" });
        return { name };
      },
      removed: ({ id }, { records }) => {
        // Fields outlive their group, so they are set free from it and not removed.
        for (const field of records.related("Field", "group", id)) {
          records.update("Field", field.id, { group: null });
        }
      },
    },
  },
  resolvers: {
    Query: {
      // Sorts a copy, because sort would reorder the array that list returned.
      getFields: (_, __, { records }) =>
        [...records.list<{ name: string }>("Field")].sort((a, b) => byName.compare(a.name, b.name)),
      getFieldCrops,
    },
    Crop: cropResolvers,
    Field: fieldResolvers,
  },
};
