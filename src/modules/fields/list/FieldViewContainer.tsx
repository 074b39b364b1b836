/*
 * Joins the filters, the year's crops and the actions on fields for the list. The address's query
 * and all fields go into the filters, the filters and crops into filterFields, and what passes
 * goes to FieldView. Actions are handed down through FieldIndexContext, and the dialogs for crops
 * and for editing are rendered here beside the list. While a sort by rain waits for its data, a
 * loading notice takes the place of it all.
 */
import { useMemo, useState } from "react";
import { useYearFieldCrops } from "@/collection/graphql/fieldCrops";
import { useFieldData } from "@/collection/graphql/fields";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { useCropDialog } from "@/components/crop";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { loadModal } from "@/components/ro-ru/modal";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { addressOf } from "@/lib/addressOf";
import { History } from "@/lib/history";
import type { QueryParams } from "@/lib/query-string";
import { askToDeleteField } from "../edit/askToDeleteField";
import { FieldIndexContext } from "../FieldIndexContext";
import { filterFields } from "../filters/filterFields";
import { useFieldFilters } from "../filters/useFieldFilters";
import { FieldView } from "./FieldView";
import { useRainfallWait } from "./useRainfallWait";
import { useRenderStrategy } from "./useRenderStrategy";

const FieldEditModal = loadModal(
  async () => (await import("../edit/FieldEditModal")).FieldEditModal,
);

interface FieldViewContainerProps {
  /** The farm's fields, before any filter. */
  allFields: readonly BasicFieldFragment[];
  urlParams: QueryParams;
}

const editBoundaries = (fieldId: number) =>
  History.navigate(addressOf.fieldEditor(fieldId), { trigger: true });

/** The list with its filters, its dialogs and all that its cards can do. */
export const FieldViewContainer = ({ allFields, urlParams }: FieldViewContainerProps) => {
  const [{ createCrop }, cropDialog] = useCropDialog();
  const [year] = useCurrentCropYear();
  // The same crops filter the fields here and fill the cards below, so both agree.
  const yearCrops = useYearFieldCrops(year);
  const filters = useFieldFilters(urlParams, allFields);
  const { selectedFilters } = filters;
  const fields = filterFields(allFields, selectedFilters, yearCrops.crops);

  const { executeGroupCreate, executeGroupDelete, executeGroupUpdate } = useFieldData();
  const [editedId, setEditedId] = useState<number | null>(null);
  const renderStrategy = useRenderStrategy(fields.length);
  // Kept between renders, since a new object would draw every reader of the context again. The
  // other three handlers are a state setter and module-level functions, which don't change and so
  // aren't listed.
  const index = useMemo(
    () => ({
      onAddCrop: (fieldId: number) => createCrop(fieldId),
      onDeleteField: askToDeleteField,
      onEditBoundaries: editBoundaries,
      onEditField: setEditedId,
      renderStrategy,
      year,
    }),
    [createCrop, renderStrategy, year],
  );

  const isWaitingForRain = useRainfallWait(selectedFilters.sortCriteria);
  // This return has to stay below every hook, as hooks must run in the same order each time. The
  // filters and editedId live above it and outlast the wait.
  if (isWaitingForRain) {
    return <LoadingWrapper loadingText="Loading rainfall data…" />;
  }
  return (
    <FieldIndexContext value={index}>
      <FieldView
        allFields={allFields}
        fields={fields}
        filters={filters}
        yearCrops={yearCrops}
        onGroupDelete={executeGroupDelete}
        onGroupUpdate={executeGroupUpdate}
      />
      {cropDialog}
      {editedId !== null && (
        <FieldEditModal
          createGroup={executeGroupCreate}
          fieldId={editedId}
          onClose={() => setEditedId(null)}
        />
      )}
    </FieldIndexContext>
  );
};
