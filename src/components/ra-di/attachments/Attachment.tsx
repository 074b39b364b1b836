/*
 * Draws one row of a file list and keeps no state: the parent decides whether the file counts as a
 * picture and what opening or removing it does. If the image fails to load, `onNoPicture` lets the
 * parent clear `isPicture`, and the row is drawn again with an icon.
 */
import { Button } from "@/components/ro-ru/button";
import { IconContainer } from "@/components/ro-ru/icon";
import { Link } from "@/components/ro-ru/link";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import type { AttachedFile } from "./AttachedFile";
import { attachmentStyles } from "./attachmentStyles";
import { getPageUrl, getThumbnailUrl } from "./fileAddresses";

interface AttachmentProps {
  file: AttachedFile;
  isPicture: boolean;
  /** Told when the file turns out to be no picture. */
  onNoPicture: () => void;
  /** Opens the file in place of its own page. */
  onOpen?: () => void;
  /**
   * Without it the row has no remove button.
   */
  onRemove?: () => void;
}

/** One attached file: its picture, its name, which opens it, and its removal. */
export const Attachment = ({ file, isPicture, onNoPicture, onOpen, onRemove }: AttachmentProps) => {
  const { css } = kitStyleSheet;
  // Picture and icon share this class, so the row keeps its size when one replaces the other.
  const thumbnail = css(attachmentStyles.thumbnail);
  // An empty name also falls back, since the opener and the remove button's label need some text.
  const name = file.name || "Attachment";

  return (
    <li className={css(attachmentStyles.file)}>
      {isPicture ? (
        <img alt="" className={thumbnail} onError={onNoPicture} src={getThumbnailUrl(file)} />
      ) : (
        <span className={thumbnail}>
          <IconContainer icon="notes" />
        </span>
      )}
      {onOpen ? (
        <Button className={css(attachmentStyles.name)} color="primary" link onClick={onOpen}>
          {name}
        </Button>
      ) : (
        <Link className={css(attachmentStyles.name)} href={getPageUrl(file)} target="_blank">
          {name}
        </Link>
      )}
      {onRemove && (
        <Button
          aria-label={`Remove ${name}`}
          className={css(attachmentStyles.remove)}
          icon="close"
          link
          onClick={onRemove}
        />
      )}
    </li>
  );
};
