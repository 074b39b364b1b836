/*
 * Draws a wrapping row of square buttons, one for each attachment, in the order of the list it
 * gets. A click hands the attachment's id to the caller, who answers with a new selectedId; no
 * choice is stored here. The selected button gets a blue ring and is announced as pressed, and a
 * recording carries a play icon over its picture.
 */
import { styles } from "@/components/activity/styles";
import { FilePicture } from "@/components/ro-ru/attachments";
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Mixins, Spacing } from "@/components/ro-ru/constants";
import { IconContainer } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import type { Attachment } from "./getAttachments";

interface ImageThumbnailsProps {
  images: readonly Attachment[];
  onImageSelect: (id: Attachment["id"]) => void;
  selectedId?: Attachment["id"];
  /** Counts pixels. */
  thumbnailSize: number;
}

/**
 * In box, the shared control look is spread first, so the entries after it win where both set the
 * same property.
 */
const looks = kitStyleSheet.create({
  row: { display: "flex", flexWrap: "wrap", gap: Spacing.small },
  box: {
    ...Mixins.uiControl,
    background: "none",
    border: Borders.regular,
    borderRadius: BorderRadius.medium,
    boxSizing: "content-box",
    padding: 0,
    position: "relative",
  },
  picture: { display: "block", height: "100%", objectFit: "contain", width: "100%" },
  selected: { boxShadow: `0 0 0 3px ${UIColors.blue}` },
});

/** Small pictures to choose from. */
export const ImageThumbnails = ({
  images,
  onImageSelect,
  selectedId,
  thumbnailSize,
}: ImageThumbnailsProps) => {
  if (!images.length) return null;
  const { css } = kitStyleSheet;
  // The box is sized as content-box, so these sides measure the picture itself and the border lies
  // outside them.
  const size = { height: thumbnailSize, width: thumbnailSize };
  return (
    <div className={css(looks.row)}>
      {images.map((image, index) => (
        <button
          key={`${image.id} ${index}`}
          aria-label={`Show ${image.isRecording ? "recording" : image.fileName || "picture"}`}
          aria-pressed={image.id === selectedId}
          className={css(looks.box, image.id === selectedId && looks.selected)}
          onClick={() => onImageSelect(image.id)}
          style={size}
          type="button"
        >
          <FilePicture className={css(looks.picture)} src={image.thumbUrl} />
          {image.isRecording && <IconContainer className={css(styles.playIcon)} icon="play" />}
        </button>
      ))}
    </div>
  );
};
