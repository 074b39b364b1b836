/*
 * Reads a field's attachments and shows them sorted, as a list on mobile and as a table elsewhere.
 * The chosen order, the selected file and the preview are held here, so both layouts work with the
 * same order and preview, while only the list is given a selection.
 */
import { useState } from "react";
import { useFieldAttachments } from "@/collection/graphql/fields";
import { BlankDetail, FailedDetail } from "@/components/field/detail";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { Filters } from "@/components/ro-ru/filter-bar";
import { useViewType } from "@/hooks";
import { AttachmentList } from "./AttachmentList";
import { AttachmentTable } from "./AttachmentTable";
import type { FieldFile } from "./FieldFile";
import { getSortedAttachments, sortOptions } from "./getSortedAttachments";
import { useFilePreview } from "./useFilePreview";

/** All files of a field. */
export const FieldAttachments = ({ fieldId }: { fieldId: number }) => {
  const { attachments, updateAttachments, ...reading } = useFieldAttachments(fieldId);
  const [order, setOrder] = useState(sortOptions[0]);
  const [selectedFile, setSelectedFile] = useState<FieldFile>();
  const [showPreview, preview] = useFilePreview();
  const viewType = useViewType();

  // Loading and failure count only while there is nothing to show: files at hand are shown even if
  // the reading is running or has failed. Both are checked before the blank note, so that an
  // unread list doesn't pass for an empty one.
  if (attachments.length === 0) {
    if (reading.isLoading) return <LoadingWrapper />;
    if (reading.hasFailed) {
      return <FailedDetail onRetry={reading.readAgain} subject="The attachments" />;
    }
    return <BlankDetail>No attachments for this field</BlankDetail>;
  }
  const shared = {
    files: getSortedAttachments(attachments, order.value),
    showPreview,
    updateAttachments,
  };
  return (
    <>
      <Filters
        setSortCriteria={(value) =>
          setOrder((current) => sortOptions.find((option) => option.value === value) ?? current)
        }
        sortCriteria={order.value}
        sortOptions={sortOptions}
      />
      {viewType === "mobile" ? (
        <AttachmentList {...shared} selectedFile={selectedFile} setSelectedFile={setSelectedFile} />
      ) : (
        <AttachmentTable {...shared} />
      )}
      {preview}
    </>
  );
};
