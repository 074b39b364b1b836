/*
 * Shows a scouting note as one large link with its media on top, then its text and a line of
 * facts. The note comes in as a prop, while the people come from a suspending query, and the
 * exported wrapper handles the wait. Names are looked up by id at render, so they appear once the
 * query has data, and until then the rest of the card stands without them.
 */
import { useSuspenseQuery } from "@apollo/client/react";
import { marketingClient } from "@/collection/graphql/clients";
import type { BasicNoteFragment } from "@/collection/graphql/generated";
import { getAllPeople } from "@/collection/graphql/people";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { withSuspenseWrapper } from "@/components/ro-ru/feedback";
import { Link } from "@/components/ro-ru/link";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { addressOf } from "@/lib/addressOf";
import { formatDate } from "@/lib/format";
import { NoteMedia } from "./NoteMedia";

interface NoteCardProps {
  note: BasicNoteFragment;
  /** Empty where the card stands on the field's own page. */
  fieldName: string;
}

/**
 * The card clips its overflow so that media follows the rounded corners. Line breaks typed in a
 * note are kept, and a note without text hides its block, so the grid leaves no gap for it.
 */
const styles = kitStyleSheet.create({
  card: {
    border: Borders.regular,
    borderRadius: BorderRadius.large,
    boxSizing: "border-box",
    color: UIColors.regular,
    display: "block",
    overflow: "hidden",
    textDecoration: "none",
    ":hover": { backgroundColor: GreyColors.smoke99, textDecoration: "none" },
  },
  content: { display: "grid", gap: Spacing.xsmall, padding: Spacing.regular },
  text: {
    fontSize: Typography.sizes.rg,
    lineHeight: 1.5,
    overflowWrap: "anywhere",
    whiteSpace: "pre-line",
    ":empty": { display: "none" },
  },
  facts: { color: UIColors.quiet, fontSize: Typography.sizes.sm, overflowWrap: "anywhere" },
});

const ShownNote = ({ fieldName, note }: NoteCardProps) => {
  // A note is worth reading without its people too.
  const { data } = useSuspenseQuery(getAllPeople, { client: marketingClient, errorPolicy: "all" });
  const { css } = kitStyleSheet;
  // Keeps the order of the note's ids and drops those without a match: ids 7, 1 and 4 with only 4
  // and 7 known give the names of 7 and 4.
  const names = note.people
    .map((id) => data?.people.find((person) => person.id === id)?.name)
    .filter(Boolean);
  // An empty field name stays an empty string here, so the word "at" disappears along with it.
  const place = fieldName && ` at ${fieldName}`;
  return (
    <Link className={css(styles.card)} href={addressOf.note(note.id)}>
      <NoteMedia note={note} />
      <div className={css(styles.content)}>
        <div className={css(styles.text)}>{note.notes}</div>
        <div className={css(styles.facts)}>
          {`${names.join(", ")}${place} - ${formatDate(note.date)}`}
        </div>
      </div>
    </Link>
  );
};

/** One scouting note: its place, pictures and text, and who was where and when. It opens the note. */
export const NoteCard = withSuspenseWrapper(ShownNote);
