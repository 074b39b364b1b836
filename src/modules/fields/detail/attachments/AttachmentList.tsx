/*
 * Lists files with a thumbnail, a few facts and a menu each. The selection lives in the parent: a
 * click on the thumbnail or the name reports the file upwards, and the parent hands back which one
 * to mark. Whether a file can be previewed is found out here, by whether its thumbnail loads.
 */
import { fileClient } from "@/components/ra-di";
import { FilePicture } from "@/components/ro-ru/attachments";
import { Button } from "@/components/ro-ru/button";
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Mixins, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useBoolean } from "@/hooks";
import type { FieldFile, UpdateFiles } from "./FieldFile";
import { FilePopoverContainer } from "./FilePopoverContainer";

interface AttachmentListProps {
  files: readonly FieldFile[];
  /**
   * Undefined marks no file at all, as no id equals undefined. Files are compared by id and not by
   * reference, so the mark survives a list that was read again.
   */
  selectedFile?: FieldFile;
  setSelectedFile: (file: FieldFile) => void;
  showPreview: (file: FieldFile) => void;
  updateAttachments: UpdateFiles;
}

const styles = kitStyleSheet.create({
  list: { listStyle: "none", margin: 0, padding: 0 },
  file: {
    alignItems: "center",
    borderBottom: Borders.light,
    display: "flex",
    gap: Spacing.regular,
    padding: `${Spacing.small} 0`,
  },
  thumbnail: {
    background: "none",
    border: Borders.regular,
    borderRadius: BorderRadius.small,
    boxSizing: "border-box",
    cursor: "pointer",
    flex: "none",
    height: "4rem",
    padding: 0,
    width: "4rem",
  },
  selected: { border: `4px solid ${UIColors.primary}` },
  picture: { display: "block", height: "100%", objectFit: "contain", width: "100%" },
  texts: { flex: 1, minWidth: 0 },
  name: { ...Mixins.cutOff, maxWidth: "100%" },
  facts: { color: UIColors.quiet, fontSize: Typography.sizes.mn },
});

/**
 * Both the thumbnail and the name select the file; opening the preview is left to the menu.
 */
const AttachmentItem = ({
  file,
  isSelected,
  onPreview,
  onSelect,
  updateAttachments,
}: {
  file: FieldFile;
  isSelected: boolean;
  onPreview: () => void;
  onSelect: () => void;
  updateAttachments: UpdateFiles;
}) => {
  // Taken to be true until the thumbnail fails. From then on the menu gets no onPreview for this
  // file. Nothing turns it back on, so it holds as long as the item is mounted; as the items are
  // keyed by filepickerId, a different upload starts afresh.
  const [hasPreview, { off: failPreview }] = useBoolean(true);
  const { css } = kitStyleSheet;
  return (
    <li className={css(styles.file)}>
      <button
        aria-label={`Select ${file.name}`}
        aria-pressed={isSelected}
        className={css(styles.thumbnail, isSelected && styles.selected)}
        onClick={onSelect}
        type="button"
      >
        <FilePicture
          className={css(styles.picture)}
          onFailure={failPreview}
          src={fileClient.getImagePreviewUrl(file.filepickerId, { height: 64, quality: 75 })}
        />
      </button>
      <div className={css(styles.texts)}>
        <Button className={css(styles.name)} color="primary" link onClick={onSelect}>
          {file.name}
        </Button>
        <div className={css(styles.facts)}>
          {file.date} · {file.size || "--"}
        </div>
      </div>
      <FilePopoverContainer
        file={file}
        onPreview={hasPreview ? onPreview : undefined}
        updateAttachments={updateAttachments}
      />
    </li>
  );
};

/** Files with their menus, of which one is selected. */
export const AttachmentList = ({
  files,
  selectedFile,
  setSelectedFile,
  showPreview,
  updateAttachments,
}: AttachmentListProps) => (
  <ul className={kitStyleSheet.css(styles.list)}>
    {files.map((file) => (
      <AttachmentItem
        key={file.filepickerId}
        file={file}
        isSelected={file.id === selectedFile?.id}
        onPreview={() => {
          // Previewing from the menu selects the file as well, so the mark in the list, and the
          // large picture beside it, agree with what was opened.
          setSelectedFile(file);
          showPreview(file);
        }}
        onSelect={() => setSelectedFile(file)}
        updateAttachments={updateAttachments}
      />
    ))}
  </ul>
);
