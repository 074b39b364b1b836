/*
 * Lets the user choose boundaries, activities and a range of days, and hands the choice to
 * onSubmit once the schema accepts it. The form holds the values and is watched, so each change
 * draws the messages and the pickers' limits anew. Messages wait for a first attempt to submit,
 * while validity is worked out with every choice.
 */
import dayjs from "dayjs";
import { DatePicker } from "@/components/ra-di";
import { Checkbox } from "@/components/ro-ru/choice";
import { ClearAllFormGroup, demandValue, FormGroup } from "@/components/ro-ru/form";
import { FormModal, useSchemaForm } from "@/components/ro-ru/record-form";
import { ImportDescription } from "@/components/settings";
import type { Change } from "@/lib/saving";
import { type ManualImport, manualImportSchema } from "./manualImport";

interface ManualImportModalProps {
  onClose: () => void;
  onSubmit: (wanted: ManualImport, change: Change) => Promise<unknown>;
  /** What was chosen before an import that failed. */
  values: ManualImport;
}

/** Asks what is to be fetched from a provider now. */
export const ManualImportModal = ({ onClose, onSubmit, values }: ManualImportModalProps) => {
  const form = useSchemaForm({ onSubmit, schema: manualImportSchema, values });
  const { endDate, importActivities, importField, startDate } = form.watch();
  const { isSubmitted } = form.formState;
  // Mirrors a part of the schema's test, which covers the whole form and so can't say which field
  // its message belongs to.
  const isNothingChosen = !importField && !importActivities;
  // Days are demanded for activities alone. Before a first attempt, or with boundaries only, this
  // gives false and the group shows no error.
  const demandDay = (label: string, day: string) =>
    isSubmitted && importActivities && demandValue(label, day);
  // Days are compared and stored as text in this format, in the user's own time zone.
  const today = dayjs().format("YYYY-MM-DD");
  // Every control writes through here. A value set by code isn't validated unless asked for, and
  // the schema weighs the fields together: a start date added to boundaries alone makes a valid
  // form invalid.
  const choose = <Name extends keyof ManualImport>(name: Name, value: ManualImport[Name]) =>
    form.setValue<keyof ManualImport>(name, value, { shouldDirty: true, shouldValidate: true });
  // The pickers limit each other. With an end date of 2026-03-31 the start date gets that day as
  // its maximum, and without one it gets today; the end date runs from the start date to today.
  return (
    <FormModal
      disabledUntilValid
      form={form}
      onClose={onClose}
      submitText="Import data"
      title="Manual Data Import"
    >
      <FormGroup error={isSubmitted && isNothingChosen && "Choose what to import"}>
        <Checkbox
          checked={importField}
          label="Import field boundaries"
          onChange={({ target }) => choose("importField", target.checked)}
        />
      </FormGroup>
      <ImportDescription>
        Fields with 10% or more overlapping boundaries with existing Graindel Zuvu fields will not
        be imported.
      </ImportDescription>
      <FormGroup>
        <Checkbox
          checked={importActivities}
          label="Import activities from a selected data range"
          onChange={({ target }) => choose("importActivities", target.checked)}
        />
      </FormGroup>
      <ClearAllFormGroup
        error={demandDay("Start date", startDate)}
        label="Start date"
        onClear={() => choose("startDate", "")}
      >
        <DatePicker
          max={endDate || today}
          onChange={(day = "") => choose("startDate", day)}
          value={startDate}
        />
      </ClearAllFormGroup>
      <ClearAllFormGroup
        error={demandDay("End date", endDate)}
        label="End date"
        onClear={() => choose("endDate", "")}
      >
        <DatePicker
          max={today}
          min={startDate}
          onChange={(day = "") => choose("endDate", day)}
          value={endDate}
        />
      </ClearAllFormGroup>
      {importField && !importActivities && (startDate || endDate) && (
        <p>Clear the dates to import field boundaries alone.</p>
      )}
    </FormModal>
  );
};
