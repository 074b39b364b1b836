/*
 * Lets the user pick the kind of work from a list sorted by name, and demands that one is picked.
 * Users who may write activity types also get a link to their settings, which opens a new tab
 * except in the native app.
 */
import { sortBy } from "lodash-es";
import { GET_ACTIVITY_TYPES_AND_CATEGORIES } from "@/collection/graphql/activities";
import { readOnReturn } from "@/collection/graphql/readOnReturn";
import { demandValue, FormGroup, LabelRow } from "@/components/ro-ru/form";
import { Link } from "@/components/ro-ru/link";
import { Chooser } from "@/components/ro-ru/picker";
import { usePermissions, useViewType } from "@/hooks";
import { addressOf } from "@/lib/addressOf";
import { isNative } from "@/mobile";
import type { ActivityKind } from "./ActivityFormData";

interface ActivityTypeChooserProps {
  /** What can be chosen. */
  activityTypes?: readonly ActivityKind[];
  onChange: (activityType: ActivityKind) => void;
  value?: ActivityKind;
}

/**
 * An archived type can still be the value of an older activity, so it is marked: "Tillage
 * (archived)".
 */
const describe = ({ isArchived, name }: ActivityKind) => (isArchived ? `${name} (archived)` : name);

/**
 * Made once for the module, so each render gives the link the same handler.
 */
const readTypesOnReturn = readOnReturn(GET_ACTIVITY_TYPES_AND_CATEGORIES);

/** The kind of work, with the way to the list of all kinds for those who keep it. */
export const ActivityTypeChooser = ({
  activityTypes,
  onChange,
  value,
}: ActivityTypeChooserProps) => {
  const isPhone = useViewType() === "mobile";
  const mayManage = usePermissions().canWrite("activity_types");
  // An emptied choice is not passed on, so onChange can rely on getting a type. sortBy returns a
  // new array and leaves the caller's order alone, and it gives an empty list while activityTypes
  // is undefined.
  return (
    <FormGroup obstacle={demandValue("Type", value)}>
      <LabelRow label="Type">
        {mayManage && (
          <Link
            href={addressOf.settings("activities")}
            onClick={readTypesOnReturn}
            target={isNative() ? undefined : "_blank"}
          >
            Manage activity types
          </Link>
        )}
      </LabelRow>
      <Chooser
        // On a phone the keyboard would cover the form.
        autoFocus={!isPhone && !value}
        getOptionLabel={describe}
        getOptionValue={({ id }) => String(id)}
        isSearchable={!isNative()}
        onChange={(activityType) => activityType && onChange(activityType)}
        options={sortBy(activityTypes, "name")}
        placeholder="Select an activity type..."
        value={value ?? null}
      />
    </FormGroup>
  );
};
