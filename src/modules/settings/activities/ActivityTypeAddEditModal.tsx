/*
 * Edits one activity type or adds a new one in a modal form. Saving goes through the record form,
 * which checks the values against the schema and closes the modal when they are stored. Archiving
 * takes another path: it calls the request by id and leaves the form's values aside. A default
 * type keeps its name and category, and the cost is drawn only for those who may write it.
 */
import { useState } from "react";
import {
  activityTypeRequests,
  archiveActivityType,
  unarchiveActivityType,
} from "@/collection/graphql/activities";
import type { ActivityTypeFragment } from "@/collection/graphql/generated";
import { Select } from "@/components/ro-ru/choice";
import { ControlledFormGroup } from "@/components/ro-ru/form";
import { NumericInput, RateSelector } from "@/components/ro-ru/input";
import { FormModal, TextRow, useRecordForm } from "@/components/ro-ru/record-form";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { styles } from "@/components/settings";
import { usePermissions } from "@/hooks";
import { activityTypeSchema } from "./activityTypeSchema";

interface ActivityTypeAddEditModalProps {
  /** Without one the modal adds a kind of work. */
  activityType?: ActivityTypeFragment;
  activityTypes: readonly ActivityTypeFragment[];
  /**
   * `data` is the value that is stored, `display` the text that the user reads.
   */
  categories: readonly { data: string; display: string }[];
  onClose: () => void;
}

/**
 * `??` replaces only null and undefined: a cost of 0 stays 0, while a missing one becomes null and
 * leaves the field empty. A new type has no category, so the select starts with its placeholder.
 */
const toValues = (activityType?: ActivityTypeFragment) => ({
  category: activityType?.category,
  name: activityType?.name ?? "",
  operationalCost: activityType?.operationalCost ?? null,
  operationalCostRate: activityType?.operationalCostRate ?? "PER_ACRE",
});

/** Work falls into these by itself, when nothing better is known. */
const unofferedCategories = ["OTHER", "UNKNOWN"];

/** Adds a kind of work, or changes, archives or brings back the given one. */
export const ActivityTypeAddEditModal = ({
  activityType,
  activityTypes,
  categories,
  onClose,
}: ActivityTypeAddEditModalProps) => {
  // Without the right to write costs the row is left out, but the form still holds the cost and
  // rate it was given.
  const { canWrite } = usePermissions();
  // After a lost answer the list may have the new kind already, whose name is to be saved once more.
  const [known] = useState(activityTypes);
  // The type being edited is taken out of `others`, so the schema doesn't see it as one of the
  // other types. When one is added there is no id to match, and all known types stay in.
  const form = useRecordForm({
    context: { others: known.filter(({ id }) => id !== activityType?.id) },
    onSaved: onClose,
    record: activityType,
    requests: activityTypeRequests,
    schema: activityTypeSchema,
    toValues,
  });
  // A type that is being added counts as neither archived nor default, so its fields are open.
  const { isArchived = false, isDefault = false } = activityType ?? {};
  // A type already stored under one of the categories left out keeps it in the form until another
  // is chosen, although the select has no option for it.
  const offered = categories.filter(({ data }) => !unofferedCategories.includes(data));

  // Changes to the name or cost that were not saved are not sent along. The modal closes at once,
  // without waiting for the outcome.
  const toggleArchived = ({ id }: ActivityTypeFragment) => {
    const change = isArchived ? unarchiveActivityType : archiveActivityType;
    change(id);
    onClose();
  };

  // Only a negative cost turns `disabledUntilValid` on: "-5" gives -5 and true, while an empty
  // cost of null counts as 0 and gives false. Watching the field draws the modal again as the cost
  // changes, which keeps this up to date.
  return (
    <FormModal
      deleteText={isArchived ? "Unarchive activity type" : "Archive activity type"}
      disabledUntilValid={Number(form.watch("operationalCost")) < 0}
      form={form}
      layout="flow-horizontal"
      onClose={onClose}
      onDelete={activityType && (() => toggleArchived(activityType))}
      title={activityType ? "Edit activity type" : "Add activity type"}
      width={500}
    >
      <TextRow name="name" disabled={isDefault} display="block" />
      <ControlledFormGroup
        name="category"
        render={({ field }) => (
          <Select
            {...field}
            block
            disabled={isDefault}
            onChange={({ target }) => {
              // The select gives back a plain string. Looking it up among the offered categories
              // means that the form takes only one of those, and a value that isn't there changes
              // nothing.
              const chosen = offered.find(({ data }) => data === target.value);
              if (chosen) field.onChange(chosen.data);
            }}
            options={offered.map(({ data, display }) => ({ label: display, value: data }))}
            placeholder="Select..."
          />
        )}
      />
      {canWrite("activity_type_costs") && (
        <ControlledFormGroup
          name="operationalCost"
          render={({ field }) => (
            <>
              <p className={kitStyleSheet.css(styles.copyText, styles.noMarginBottom)}>
                Operational costs cover operational expenses (fuel, labor, etc). Input costs are
                automatically calculated based on Product prices and application rates.
              </p>
              <NumericInput
                {...field}
                display="block"
                prefix="$"
                suffix={
                  <RateSelector
                    onClick={(rate) => form.setValue("operationalCostRate", rate)}
                    selected={form.watch("operationalCostRate")}
                  />
                }
              />
            </>
          )}
          stretch
        />
      )}
    </FormModal>
  );
};
