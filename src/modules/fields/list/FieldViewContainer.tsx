import { useMemo, useState } from "react";
import { useYearFieldCrops } from "@/collection/graphql/fieldCrops";
import type { useFieldData } from "@/collection/graphql/fields";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { loadModal } from "@/components/ro-ru/modal";
import { withCropMutation } from "@/hoc";
import { History } from "@/lib/history";
import type { QueryParams } from "@/lib/query-string";
import { DeleteFieldDialog } from "../edit/DeleteFieldDialog";
import { FieldIndexContext } from "../FieldIndexContext";
import { filterFields } from "../filters/filterFields";
import { usePersistence } from "../filters/usePersistence";
import { FieldView } from "./FieldView";
import { useRainfallWait } from "./useRainfallWait";
import { useRenderStrategy } from "./useRenderStrategy";

const FieldEditModal = loadModal(
  async () => (await import("../edit/FieldEditModal")).FieldEditModal,
);

type FieldChanges = Pick<
  ReturnType<typeof useFieldData>,
  "executeFieldDelete" | "executeGroupCreate" | "executeGroupDelete" | "executeGroupUpdate"
>;

interface FieldViewContainerProps extends FieldChanges {
  fields: readonly BasicFieldFragment[];
  urlParams: QueryParams;
  year: number;
}

const editBoundaries = (fieldId: number) =>
  History.navigate(`fields/${fieldId}/edit`, { trigger: true });

/** The list with its dialogs and all that its cards can do. */
export const FieldViewContainer = withCropMutation<FieldViewContainerProps>(
  ({
    fields: allFields,
    urlParams,
    year,
    createCrop,
    executeFieldDelete,
    executeGroupCreate,
    executeGroupDelete,
    executeGroupUpdate,
  }) => {
    const persistence = usePersistence(urlParams);
    const { selectedFilters } = persistence;
    const { crops } = useYearFieldCrops(year);
    const fields = filterFields(allFields, selectedFilters, crops);

    const [deletedId, setDeletedId] = useState<number | null>(null);
    const [editedId, setEditedId] = useState<number | null>(null);
    const renderStrategy = useRenderStrategy(fields.length);
    const index = useMemo(
      () => ({
        onAddCrop: (fieldId: number) => createCrop(fieldId),
        onDeleteField: setDeletedId,
        onEditBoundaries: editBoundaries,
        onEditField: setEditedId,
        renderStrategy,
        year,
      }),
      [createCrop, renderStrategy, year],
    );

    const isWaitingForRain = useRainfallWait(selectedFilters.sortCriteria);
    if (isWaitingForRain) {
      return <LoadingWrapper loadingText="Loading rainfall data…" />;
    }

    const deletedField = fields.find(({ id }) => id === deletedId);
    const closeDeletion = () => setDeletedId(null);
    return (
      <FieldIndexContext value={index}>
        <FieldView
          {...persistence}
          allFields={allFields}
          fields={fields}
          year={year}
          onDelete={executeGroupDelete}
          onGroupUpdate={executeGroupUpdate}
        />
        {deletedField && (
          <DeleteFieldDialog
            name={deletedField.name}
            onClose={closeDeletion}
            onConfirm={() => {
              executeFieldDelete([deletedField.id]).catch(() => {});
              closeDeletion();
            }}
          />
        )}
        {editedId !== null && (
          <FieldEditModal
            createGroup={executeGroupCreate}
            fieldId={editedId}
            onClose={() => setEditedId(null)}
          />
        )}
      </FieldIndexContext>
    );
  },
);
