/*
 * Shows the newest files of a field beside a large picture of the selected one, and lets people
 * add more. The outer component reads the files and settles what to show while there are none:
 * loading, failure or an invitation to add the first. The inner one owns the selection and the
 * preview, and gives both to the list. Uploads, and changes made from a file's menu, go through
 * the one update function that came with the files.
 */
import { useState } from "react";
import { useFieldAttachments } from "@/collection/graphql/fields";
import { BlankDetail, FailedDetail } from "@/components/field/detail";
import { fileClient } from "@/components/ra-di";
import { FilePicture } from "@/components/ro-ru/attachments";
import { Button } from "@/components/ro-ru/button";
import { UIColors } from "@/components/ro-ru/colors";
import { Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { Col, Row } from "@/components/ro-ru/grid";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { isNative } from "@/mobile";
import { AddFiles } from "./AddFiles";
import { AttachmentList } from "./AttachmentList";
import type { FieldFile, UpdateFiles } from "./FieldFile";
import { useFilePreview } from "./useFilePreview";

interface AttachmentDisplayProps {
  /** The newest first. */
  files: readonly FieldFile[];
  /**
   * Handed to the menus of the files as well as to the upload button.
   */
  updateAttachments: UpdateFiles;
}

const styles = kitStyleSheet.create({
  preview: {
    background: "none",
    border: Borders.regular,
    cursor: "pointer",
    display: "block",
    height: "22.5rem",
    padding: 0,
    width: "100%",
    ":disabled": { cursor: "default" },
  },
  picture: { display: "block", height: "100%", objectFit: "contain", width: "100%" },
  heading: {
    borderBottom: Borders.regular,
    color: UIColors.quiet,
    fontSize: Typography.sizes.sm,
    margin: 0,
    paddingBottom: Spacing.xsmall,
    textTransform: "uppercase",
  },
  add: { marginTop: Spacing.regular, textAlign: "right" },
});

const AttachmentDisplay = ({ files, updateAttachments }: AttachmentDisplayProps) => {
  // Only the id of this copy is used, and the file itself is looked up in the current list.
  // Nothing is selected at first, so the newest file is shown, and a deleted selection falls back
  // to it too.
  const [selected, setSelected] = useState<FieldFile>();
  // One id is enough, as only one large picture is shown at a time. If file 7 fails, its preview
  // button is disabled; selecting file 9 enables it again, since 7 is not 9.
  const [failedId, setFailedId] = useState<number>();
  // The second value is the preview itself, which has to be drawn somewhere to appear; it stands
  // after the row, outside both columns.
  const [showPreview, preview] = useFilePreview();
  // The selected file may have been renamed or deleted since.
  const selectedFile = files.find(({ id }) => id === selected?.id) ?? files[0];
  // In the native app the large picture is left out and the list takes all 12 columns. The list
  // holds the first four files only, so a selected one may drop out of it after uploads and still
  // be shown large, with no item marked.
  const { css } = kitStyleSheet;
  return (
    <>
      <Row>
        {!isNative() && selectedFile && (
          <Col xs={0} sm={6}>
            <button
              aria-label={`Preview ${selectedFile.name}`}
              className={css(styles.preview)}
              disabled={failedId === selectedFile.id}
              onClick={() => showPreview(selectedFile)}
              type="button"
            >
              <FilePicture
                className={css(styles.picture)}
                onFailure={() => setFailedId(selectedFile.id)}
                src={fileClient.getImagePreviewUrl(selectedFile.filepickerId, {
                  height: 360,
                  quality: 75,
                })}
              />
            </button>
          </Col>
        )}
        <Col sm={isNative() ? 12 : 6}>
          <h3 className={css(styles.heading)}>Recent Uploads</h3>
          <AttachmentList
            files={files.slice(0, 4)}
            selectedFile={selectedFile}
            setSelectedFile={setSelected}
            showPreview={showPreview}
            updateAttachments={updateAttachments}
          />
          <div className={css(styles.add)}>
            <AddFiles updateAttachments={updateAttachments}>
              {({ onClick }) => (
                <Button color="primary" link onClick={onClick}>
                  Add attachment
                </Button>
              )}
            </AddFiles>
          </div>
        </Col>
      </Row>
      {preview}
    </>
  );
};

/** The newest files of a field. */
export const Attachments = ({ fieldId }: { fieldId: number }) => {
  const { attachments, updateAttachments, ...reading } = useFieldAttachments(fieldId);
  // Comes before the checks for loading and failure, so files already at hand stay on the screen,
  // with their selection, while they are read again or if that fails.
  if (attachments.length > 0) {
    return <AttachmentDisplay files={attachments} updateAttachments={updateAttachments} />;
  }
  // Has to precede the empty case, or a field would be said to have no attachments before the
  // answer is in.
  if (reading.isLoading) return <LoadingWrapper />;
  if (reading.hasFailed) {
    return <FailedDetail onRetry={reading.readAgain} subject="The attachments" />;
  }
  // Reached only when reading has ended without failure and found nothing. The whole blank panel
  // opens the file chooser.
  return (
    <AddFiles updateAttachments={updateAttachments}>
      {({ onClick }) => (
        <BlankDetail onClick={onClick}>
          No attachments for this field
          <span>Add attachment</span>
        </BlankDetail>
      )}
    </AddFiles>
  );
};
