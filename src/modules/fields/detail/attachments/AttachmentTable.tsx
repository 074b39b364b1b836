/*
 * Shows files as a table with a picture, name, date, uploader, size and menu. Unlike the list of
 * recent uploads it has no selection, so a preview is opened straight from the menu of a row. The
 * table passes its callbacks on to the rows unchanged, and each row keeps track of its own
 * thumbnail.
 */
import { fileClient } from "@/components/ra-di";
import { FilePicture } from "@/components/ro-ru/attachments";
import { Borders, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { Body, Col, Header, HeaderCol, Row, Table } from "@/components/ro-ru/table";
import { useBoolean } from "@/hooks";
import type { FieldFile, UpdateFiles } from "./FieldFile";
import { FilePopoverContainer } from "./FilePopoverContainer";

interface AttachmentTableProps {
  files: readonly FieldFile[];
  /**
   * Called with the file of the row; the state of the preview is kept by whoever passes this in.
   */
  showPreview: (file: FieldFile) => void;
  updateAttachments: UpdateFiles;
}

const styles = kitStyleSheet.create({
  table: { marginTop: Spacing.regular },
  picture: {
    border: Borders.regular,
    display: "block",
    height: "4rem",
    objectFit: "contain",
    width: "4rem",
  },
  name: { overflowWrap: "anywhere" },
});

/**
 * Takes the table's props without the list, so a callback added to the table reaches the rows
 * through `shared` with no further wiring.
 */
const AttachmentRow = ({
  file,
  showPreview,
  updateAttachments,
}: Omit<AttachmentTableProps, "files"> & { file: FieldFile }) => {
  // Kept per row, so one thumbnail that fails to load takes the preview from its own menu and
  // leaves the other rows alone.
  const [hasPreview, { off: failPreview }] = useBoolean(true);
  return (
    <Row>
      <Col>
        <FilePicture
          className={kitStyleSheet.css(styles.picture)}
          onFailure={failPreview}
          src={fileClient.getImagePreviewUrl(file.filepickerId, { height: 64, quality: 75 })}
        />
      </Col>
      <Col style={styles.name}>{file.name}</Col>
      <Col>{file.date}</Col>
      <Col>{file.uploadedBy}</Col>
      <Col>{file.size || "--"}</Col>
      <Col align="right">
        <FilePopoverContainer
          file={file}
          onPreview={hasPreview ? () => showPreview(file) : undefined}
          updateAttachments={updateAttachments}
        />
      </Col>
    </Row>
  );
};

/** Files with all that is known of them. */
export const AttachmentTable = ({ files, ...shared }: AttachmentTableProps) => (
  <Table style={styles.table}>
    <Header>
      <Row>
        <HeaderCol />
        <HeaderCol>NAME</HeaderCol>
        <HeaderCol>UPLOAD DATE</HeaderCol>
        <HeaderCol>UPLOADED BY</HeaderCol>
        <HeaderCol>Size</HeaderCol>
        <HeaderCol />
      </Row>
    </Header>
    <Body>
      {files.map((file) => (
        <AttachmentRow key={file.filepickerId} {...shared} file={file} />
      ))}
    </Body>
  </Table>
);
