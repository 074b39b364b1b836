/*
 * Shows one attachment in a large square, and picks the view by what it gets: a blank slate for
 * none, a playback for a recording, a file preview for the rest. The preview starts as a picture
 * that opens a carousel on click. Once its picture fails to load, the same button shows a name and
 * saves the file instead. Both ways of saving go through one download function, which asks for the
 * stored name first.
 */
import { styles } from "@/components/activity/styles";
import { fileClient, useDownload } from "@/components/ra-di";
import { FilePicture, ImageCarousel } from "@/components/ro-ru/attachments";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useBoolean } from "@/hooks";
import { RecordingPlayback } from "../recordings/RecordingPlayback";
import type { AttachedFile, Attachment } from "./getAttachments";

interface PreviewProps<Image> {
  image: Image;
  /** The side of the square, in pixels. */
  previewSize: number;
}

const looks = kitStyleSheet.create({
  square: { aspectRatio: 1, boxSizing: "border-box", maxWidth: "100%", minHeight: 0 },
  button: { background: "none", display: "flex", flexDirection: "column", padding: 0 },
  name: {
    alignSelf: "center",
    color: UIColors.primary,
    overflowWrap: "anywhere",
    padding: Spacing.small,
  },
  picture: { height: "100%", minHeight: 0, objectFit: "contain", width: "100%" },
});

/** The name that a file was stored with. */
const readName = async ({ fileName, id }: AttachedFile) => {
  // The await stands inside the try, so a failed request ends in the catch. So does an empty
  // answer, because reading fileName of a missing first entry throws.
  try {
    return (await fileClient.getPreviewableFiles([id]))[0].fileName;
  } catch {
    return fileName;
  }
};

const FilePreview = ({ image, previewSize }: PreviewProps<AttachedFile>) => {
  const [isOpen, { on: open, off: close }] = useBoolean();
  const saveFile = useDownload();
  // The name is looked up at the moment of saving, so showing a preview costs no request for it.
  const download = async (file: AttachedFile) => saveFile(file.url, await readName(file));
  // Nothing here turns this back on after a failure. ActivityAttachments keys the preview by
  // attachment id, so another attachment starts afresh as a picture.
  const [isPicture, { off: failPicture }] = useBoolean(true);
  // Serves the labels alone: a file without a name is still saved under what readName returns.
  const name = image.fileName || (isPicture ? "picture" : "file");
  const { css } = kitStyleSheet;
  return (
    <>
      <button
        aria-label={isPicture ? `Enlarge ${name}` : undefined}
        className={css(looks.button, looks.square, styles.roundedImage, styles.clickable)}
        onClick={isPicture ? open : () => download(image)}
        style={{ width: previewSize }}
        type="button"
      >
        <FilePicture
          className={css(looks.picture)}
          onFailure={failPicture}
          src={image.previewUrl}
        />
        {!isPicture && <span className={css(looks.name)}>Download {name}</span>}
      </button>
      {isOpen && (
        <ImageCarousel
          idx={0}
          images={[{ ...image, previewUrl: image.url }]}
          onDownload={download}
          onHide={close}
        />
      )}
    </>
  );
};

/** The chosen attachment, large: a picture that opens over the page, or a machine at work. */
export const PreviewImage = ({ image, previewSize }: PreviewProps<Attachment | undefined>) => {
  if (!image) {
    const look = [styles.verticallyCentered, styles.attachmentBlankslate, looks.square];
    return (
      <div className={kitStyleSheet.css(...look)} style={{ width: previewSize }}>
        No attachments
      </div>
    );
  }
  // Testing isRecording also narrows the type, so that recording can be read below.
  if (!image.isRecording) return <FilePreview image={image} previewSize={previewSize} />;
  return (
    <RecordingPlayback
      previewUrl={image.previewUrl}
      recording={image.recording}
      recordingId={image.id}
      size={previewSize}
    />
  );
};
