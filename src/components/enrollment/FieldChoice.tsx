/*
 * Lists the enrolment's fields by group in one box, or a blank slate if there are none. Two hooks
 * supply the groups and this year's crops, and each group is drawn by `GroupedFields`, whose
 * clicks go straight to the enrolment's `onSelect`.
 */
import { useYearFieldCrops } from "@/collection/graphql/fieldCrops";
import { useGroupedFields } from "@/collection/graphql/fields";
import { BlankSlate } from "@/components/ro-ru/display";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { enrollmentStyles } from "./enrollmentStyles";
import { GroupedFields } from "./GroupedFields";
import type { CarbonEnrollment } from "./useCarbonEnrollment";

/**
 * Worked out once when the module loads, not at each render.
 */
const thisYear = new Date().getFullYear();

/**
 * Being a component of its own, it runs its hooks only when there are fields to group.
 */
const FieldGroups = ({ fields, ...choice }: CarbonEnrollment) => {
  const { groupedFields, groups } = useGroupedFields(fields);
  const { getYearCropsForField } = useYearFieldCrops(thisYear);
  return groups.map((name) => (
    <GroupedFields
      key={name}
      fields={groupedFields[name]}
      getCrops={getYearCropsForField}
      groupName={name}
      onSelect={choice.onSelect}
      selectedFields={choice.selectedFields}
    />
  ));
};

/** The fields that the partner takes, group by group. The farm's others can't be sent. */
export const FieldChoice = ({ enrollment }: { enrollment: CarbonEnrollment }) => (
  <div className={kitStyleSheet.css(enrollmentStyles.box, enrollmentStyles.fields)}>
    {enrollment.fields.length > 0 ? (
      <FieldGroups {...enrollment} />
    ) : (
      <BlankSlate title="None of your fields can be enrolled." />
    )}
  </div>
);
