import { boolean, object, string } from "yup";

/** What is wanted from a provider. Days are empty until they are chosen. */
export interface ManualImport {
  endDate: string;
  importActivities: boolean;
  importField: boolean;
  startDate: string;
}

export const emptyImport: ManualImport = {
  endDate: "",
  importActivities: false,
  importField: false,
  startDate: "",
};

/** Boundaries have no day: with one, activities may be meant as well. */
const isComplete = ({ endDate, importActivities, importField, startDate }: ManualImport) =>
  importActivities ? Boolean(startDate && endDate) : importField && !startDate && !endDate;

export const manualImportSchema = object({
  endDate: string(),
  importActivities: boolean(),
  importField: boolean(),
  startDate: string(),
}).test("complete", (values) => isComplete({ ...emptyImport, ...values }));
