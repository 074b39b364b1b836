/*
 * Keeps tractors, implements and the maintenance done on them. Each save rule lays what was sent
 * over the stored record before it checks required values, so a change may leave out what stays
 * the same. Maintenance points to its machine by a type and an id together, and goes when that
 * machine is removed. It is also offered as a REST collection, whose readers check the kind of
 * each value.
 */
import type { ActivityTypeCategory } from "@/collection/graphql/generated";
import { isDay } from "../calendar.ts";
import type { Domain } from "../domain.ts";
import { isId, isListOf, isNumber, isText } from "../readValues.ts";
import { demandPresent, demandValid, invalid } from "../refusal.ts";
import { collection } from "../rest.ts";
import type { RecordRules, Visit } from "../visit.ts";

type Values = Record<string, unknown>;

interface ImplementType {
  id: number;
  name: string;
  activityTypes: ActivityTypeCategory[];
}

/** The application knows them by these ids. */
const implementTypes: ImplementType[] = [
  { id: 1, name: "Planter", activityTypes: ["PLANTING"] },
  { id: 2, name: "Harvester", activityTypes: ["HARVESTING"] },
  { id: 3, name: "Sprayer", activityTypes: ["SPRAYING"] },
  { id: 4, name: "Fertilizer", activityTypes: ["FERTILIZING"] },
  { id: 6, name: "Wagon", activityTypes: ["HARVESTING", "OTHER"] },
  { id: 7, name: "Tiller", activityTypes: ["TILLING"] },
  { id: 8, name: "Other", activityTypes: ["OTHER"] },
];

/**
 * Compares strictly, so the text "1" is no known type although the number 1 is.
 */
const isImplementType = (value: unknown) => implementTypes.some(({ id }) => id === value);

/**
 * Blanks alone count as missing, as null does.
 */
const isMissing = (value: unknown) => !String(value ?? "").trim();

/** Texts that were left empty stay texts. */
const withTexts = (values: Values, names: string[]) =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [
      name,
      names.includes(name) ? (value ?? "") : value,
    ]),
  );

/**
 * An amount left out counts as 0 and passes. A text that is no number becomes NaN, which is not >=
 * 0, and is refused like a negative one.
 */
const demandAmounts = (values: Values) =>
  demandValid(
    Object.fromEntries(
      ["fuelCapacity", "horsepower", "manufactureYear", "year"].map((name) => [
        name,
        Number(values[name] ?? 0) >= 0,
      ]),
    ),
  );

/**
 * The type passed in must be spelled like the keys of machineTypes, because maintenance records
 * are stored with those words.
 */
const removeMaintenance = (equipmentType: string, equipmentId: number, visit: Visit) => {
  for (const { id } of visit.records.list("MaintenanceRecord", { equipmentId, equipmentType })) {
    visit.remove("MaintenanceRecord", id);
  }
};

const Tractor: RecordRules = {
  save: (sent, _, before) => {
    const values = withTexts(sent, ["make", "model", "notes"]);
    // An update without a name is judged by the stored one, but an empty name that was sent covers
    // it and is refused.
    if (isMissing({ ...before, ...values }.name)) throw invalid({ name: "required" });
    demandAmounts(values);
    // Defaults are for new tractors only: on an update they would wipe a stored make, model or
    // note that was not sent.
    return before ? values : { make: "", model: "", notes: "", ...values };
  },
  removed: ({ id }, visit) => removeMaintenance("tractor", id, visit),
};

const Implement: RecordRules = {
  save: (sent, _, before) => {
    const values = withTexts(sent, ["notes"]);
    const { implementType, name } = { ...before, ...values };
    if (isMissing(name)) throw invalid({ name: "required" });
    // Judged on the merged record, so renaming an implement doesn't require sending its type
    // again.
    if (!isImplementType(implementType)) throw invalid({ implementTypeId: "unknown" });
    demandAmounts(values);
    return before ? values : { notes: "", ...values };
  },
  removed: ({ id }, visit) => removeMaintenance("implement", id, visit),
};

/**
 * From the word in a maintenance record to the type of record that the machine is stored as.
 */
const machineTypes = new Map<unknown, string>([
  ["implement", "Implement"],
  ["tractor", "Tractor"],
]);

const MaintenanceRecord: RecordRules = {
  save: (sent, { records }, before) => {
    const { date, engineHours, equipmentId, equipmentType, laborHours, notes, people } = {
      ...before,
      ...sent,
    };
    const machineType = machineTypes.get(equipmentType);
    const doers = Array.isArray(people) ? people : [];
    const isHours = (hours: unknown) => Number(hours ?? 0) >= 0;
    // People already on the record stay acceptable after their own record is gone. If 7 has left,
    // a record that held [4, 7] can still be saved with both, but 7 can't be added to another one.
    const isKnown = (id: unknown) =>
      [before?.people].flat().includes(id) || records.get("Person", id) !== undefined;
    demandValid({
      date: isDay(date),
      engine_hours: isHours(engineHours),
      equipment_type: machineType !== undefined,
      labor_hours: isHours(laborHours),
    });
    demandPresent({
      equipment_id: records.get(machineType ?? [], equipmentId) !== undefined,
      people: doers.every(isKnown),
    });
    // Gives back the whole record, merged from stored and sent values, with null, empty text or an
    // empty list for what neither has. Parts are carried over from the stored record; any that are
    // sent are ignored.
    return {
      date,
      engineHours: engineHours ?? null,
      equipmentId,
      equipmentType,
      laborHours: laborHours ?? null,
      notes: notes ?? "",
      parts: before?.parts ?? [],
      people: doers,
    };
  },
};

/** The machines, and the work that is done on them. */
export const equipment: Domain = {
  rights: { read: "equipment", write: "equipment", delete: "equipment" },
  records: { Implement, MaintenanceRecord, Tractor },
  resolvers: {
    Query: { getImplementTypes: () => implementTypes },
    Implement: {
      // The record stores just the id; the answer carries the whole type.
      implementType: ({ implementType }) => implementTypes.find(({ id }) => id === implementType),
    },
  },
  rest: collection("/api/maintenance_records", {
    type: "MaintenanceRecord",
    rights: { read: "equipment", write: "equipment", delete: "equipment" },
    values: {
      date: isDay,
      engineHours: isNumber,
      equipmentId: isId,
      equipmentType: isText,
      laborHours: isNumber,
      notes: isText,
      people: isListOf(isId),
    },
  }),
};
