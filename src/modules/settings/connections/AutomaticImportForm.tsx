/*
 * Lets the user set what a connected provider imports by itself, and which fields and activity
 * types it must leave out. The config supplies both the options on offer and, through `toChoice`,
 * the values the form starts with. Each control reads its value from the watched form and writes
 * it back through `choose`. Confirming passes the old and the new choice to the parent, which does
 * the saving; the delete button is used here to disconnect.
 */
import { upperFirst } from "lodash-es";
import { boolean, object } from "yup";
import type { ConfigFragment } from "@/collection/graphql/generated";
import { chooserStyles } from "@/components/chooser";
import { Checkbox, TagSelectGroup } from "@/components/ro-ru/choice";
import { ClearAllFormGroup } from "@/components/ro-ru/form";
import { Chooser } from "@/components/ro-ru/picker";
import { FormModal, useSchemaForm } from "@/components/ro-ru/record-form";
import { ImportDescription } from "@/components/settings";
import { useHasMachineData } from "@/hooks/useHasMachineData";
import type { Change } from "@/lib/saving";
import { type ImportChoice, toChoice } from "./importChoice";

/**
 * Covers the two switches, which may be null. The lists of excluded fields and categories are part
 * of the form's values but have no rule here.
 */
const schema = object({
  enableAutomaticFieldImport: boolean().nullable(),
  enableAutomaticImport: boolean().nullable(),
});

export interface AutomaticImportFormProps {
  automaticFieldImportText: string;
  automaticModalCopy: string;
  config: ConfigFragment;
  isSaving: boolean;
  onClose: () => void;
  onDisconnect: (change: Change) => void;
  /**
   * `opened` is the choice as the config gave it and `choice` the one now in the form, so the
   * caller knows both the state before and the state after.
   */
  onSubmit: (opened: ImportChoice, choice: ImportChoice, change: Change) => Promise<unknown>;
}

/** Says what comes in from a provider by itself, or ends the connection. */
export const AutomaticImportForm = ({
  automaticFieldImportText,
  automaticModalCopy,
  config,
  isSaving,
  onClose,
  onDisconnect,
  onSubmit,
}: AutomaticImportFormProps) => {
  const { activityTypeCategories, fields } = config;
  // Without machine data the checkbox for field boundaries is not drawn, but its value stays in
  // the form as it was.
  const hasMachineData = useHasMachineData();
  const opened = toChoice(config);
  const form = useSchemaForm({
    onSubmit: (choice, change) => onSubmit(opened, choice, change),
    schema,
    values: opened,
  });
  // Watching the whole form redraws this component on every change, which the controls need
  // because they take their values from here.
  const choice = form.watch();
  // `Name` ties the value to its field, so a boolean cannot be written to a list. `shouldDirty` is
  // needed because `setValue` does not mark a field as changed by default.
  const choose = <Name extends keyof ImportChoice>(name: Name, value: ImportChoice[Name]) =>
    form.setValue<keyof ImportChoice>(name, value, { shouldDirty: true });

  // A null switch is drawn unchecked and stays null until it is clicked, which makes it true or
  // false. The form stores ids of excluded fields, while the chooser works with field objects, so
  // they are converted both ways: with fields 3, 7 and 9 on offer and `[7]` excluded, the chooser
  // shows field 7, and adding 9 stores `[7, 9]`. An excluded id that is not among the config's
  // fields does not appear, and the next change in the chooser writes the list without it.
  return (
    <FormModal
      deleteText="Disconnect"
      form={form}
      isBusy={isSaving}
      onClose={onClose}
      onDelete={() => onDisconnect(form.change)}
      submitText="Confirm changes"
      title="Automatic Data Import"
    >
      {hasMachineData && (
        <>
          <Checkbox
            checked={choice.enableAutomaticFieldImport ?? false}
            label="Automatically import new field boundaries"
            onChange={({ target }) => choose("enableAutomaticFieldImport", target.checked)}
          />
          <ImportDescription>{automaticFieldImportText}</ImportDescription>
        </>
      )}
      <Checkbox
        checked={choice.enableAutomaticImport ?? false}
        label="Automatically import new activities"
        onChange={({ target }) => choose("enableAutomaticImport", target.checked)}
      />
      <ImportDescription>{automaticModalCopy}</ImportDescription>
      <ClearAllFormGroup
        label="Never import activity data for these fields"
        onClear={() => choose("excludedFields", [])}
      >
        <Chooser
          closeMenuOnSelect={false}
          getOptionLabel={({ name }) => upperFirst(name)}
          getOptionValue={({ id }) => String(id)}
          isMulti
          onChange={(chosen) =>
            choose(
              "excludedFields",
              chosen.map(({ id }) => id),
            )
          }
          options={fields.map(({ field }) => field)}
          placeholder="Type to search..."
          styles={chooserStyles}
          value={fields.flatMap(({ field }) =>
            choice.excludedFields.includes(field.id) ? field : [],
          )}
        />
      </ClearAllFormGroup>
      <TagSelectGroup
        id="excludedCategories"
        isMulti
        label="Never import data for these activity types"
        onChange={(categories: string[]) => choose("excludedCategories", categories)}
        options={activityTypeCategories.map(({ category }) => ({
          label: category,
          value: category,
        }))}
        showBulkSelect
        value={choice.excludedCategories}
      />
    </FormModal>
  );
};
