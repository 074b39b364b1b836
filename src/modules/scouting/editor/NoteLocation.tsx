/*
 * Shows the place of a note as a picture that can be clicked, or a dashed block that invites the
 * user to add one. Which of them appears depends on the note's geometry alone. Both lead to the
 * same onEdit, and removing is offered where there is a place. Nothing is stored here: the parent
 * changes the note and passes it in again.
 */
import type { NoteDraft } from "@/collection/graphql/notes";
import { NotePlace, useIconPath } from "@/components/note";
import { Button } from "@/components/ro-ru/button";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Mixins, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface NoteLocationProps {
  note: NoteDraft;
  onEdit: () => void;
  /**
   * Its button lies beside the picture's button and not inside it, so a click on it doesn't open
   * the map as well.
   */
  onRemove: () => void;
}

const styles = kitStyleSheet.create({
  location: { position: "relative" },
  set: { maxWidth: "450px" },
  block: {
    ...Mixins.uiControl,
    backgroundColor: GreyColors.smoke98,
    border: Borders.dashed,
    borderRadius: BorderRadius.large,
    color: UIColors.quiet,
    display: "block",
    font: "inherit",
    minHeight: "7rem",
    overflow: "hidden",
    padding: 0,
    width: "100%",
    ":hover": { backgroundColor: GreyColors.smoke96 },
  },
  filled: { border: Borders.regular },
  picture: { aspectRatio: "450 / 250" },
  remove: {
    fontSize: Typography.sizes.xl,
    height: "2.5rem",
    padding: 0,
    position: "absolute",
    right: Spacing.xsmall,
    top: Spacing.xsmall,
    width: "2.5rem",
  },
});

const { css } = kitStyleSheet;

/**
 * A component of its own, so that the hook runs just for notes with a place. Without a path it
 * draws no picture, and the button around it keeps its minimum height of 7rem.
 */
const Place = ({ note }: { note: NoteDraft }) => {
  const src = useIconPath(note);
  return src && <NotePlace className={css(styles.picture)} src={src} />;
};

/** Where the note was taken. A click opens the map on which that is set. */
export const NoteLocation = ({ note, onEdit, onRemove }: NoteLocationProps) =>
  note.geometry ? (
    <div className={css(styles.location, styles.set)}>
      <button
        aria-label="Change location"
        className={css(styles.block, styles.filled)}
        onClick={onEdit}
        type="button"
      >
        <Place note={note} />
      </button>
      <Button aria-label="Remove location" className={css(styles.remove)} onClick={onRemove}>
        ×
      </Button>
    </div>
  ) : (
    <button className={css(styles.block)} onClick={onEdit} type="button">
      Add Location...
    </button>
  );
