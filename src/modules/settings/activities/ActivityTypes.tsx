/*
 * Reads the farm's activity types together with their categories and shows them as two lists,
 * active above archived, each sorted by name. Both lists open the same dialog for editing, and the
 * first one can also open it empty to add a type. One piece of state, `opened`, decides whether
 * the dialog is there and what it works on. The dialog gets the full list of types, archived ones
 * included, beside the one being edited.
 */
import { partition, sortBy } from "lodash-es";
import { useState } from "react";
import { GET_ACTIVITY_TYPES_AND_CATEGORIES } from "@/collection/graphql/activities";
import type { ActivityTypeFragment } from "@/collection/graphql/generated";
import { useReading } from "@/collection/graphql/useReading";
import { ReadingView } from "@/components/ro-ru/feedback";
import { loadModal } from "@/components/ro-ru/modal";
import { SectionContainer, SelectionList } from "@/components/settings";

const ActivityTypeAddEditModal = loadModal(
  async () => (await import("./ActivityTypeAddEditModal")).ActivityTypeAddEditModal,
);

/** The farm's kinds of work, with what each costs beside its inputs. */
export const ActivityTypes = () => {
  // Three cases share this state: undefined means no dialog, `{}` means a new type, and `{
  // activityType }` means a change to that type. An empty object is truthy, so `opened &&` still
  // draws the dialog when there is nothing to edit.
  const [opened, setOpened] = useState<{ activityType?: ActivityTypeFragment }>();
  const edit = (activityType: ActivityTypeFragment) => setOpened({ activityType });
  return (
    <ReadingView of={useReading(GET_ACTIVITY_TYPES_AND_CATEGORIES)} subject="Your activity types">
      {({ activityTypes, categories }) => {
        // `partition` puts the matches first, so the archived types must be the first name here.
        // It keeps the order of its input, so one sort serves both lists.
        const [archived, active] = partition(sortBy(activityTypes, "name"), "isArchived");
        return (
          <>
            <SectionContainer>
              <SelectionList
                buttonText="Add activity type"
                copy="Customize activity types and set operational costs for your field work."
                handleCreateData={() => setOpened({})}
                handleEditData={edit}
                header="Configure activities"
                list={active}
                placeholder="You haven’t created any activity types yet"
              />
            </SectionContainer>
            <SectionContainer>
              <SelectionList
                copy="Archived activity types will no longer display when filtering, editing, or creating activities. Any activities that have an archived type will be unaffected by this change."
                handleEditData={edit}
                header="Archived activity types"
                list={archived}
                placeholder="You have no archived activity types"
                secondary
              />
            </SectionContainer>
            {opened && (
              <ActivityTypeAddEditModal
                {...{ activityTypes, categories }}
                {...opened}
                onClose={() => setOpened(undefined)}
              />
            )}
          </>
        );
      }}
    </ReadingView>
  );
};
