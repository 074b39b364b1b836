/*
 * Draws notes as a long list whose items are rows of one or two cards, depending on the width of
 * the window. Five notes make rows of 2, 2 and 1 on a wide one, and a row goes by the id of its
 * first note.
 */
import { chunk } from "lodash-es";
import type { BasicFieldFragment, BasicNoteFragment } from "@/collection/graphql/generated";
import { NoteCard, NoteGrid } from "@/components/note";
import { Spacing, Variables } from "@/components/ro-ru/constants";
import { LongList } from "@/components/ro-ru/long-list";
import { useMediaQuery } from "@/hooks/useViewType";

interface NoteListProps {
  notes: readonly BasicNoteFragment[];
  fields?: readonly BasicFieldFragment[];
}

/** The cards of a year's notes, of which a large farm has hundreds. */
export const NoteList = ({ fields, notes }: NoteListProps) => {
  const hasPairs = useMediaQuery(`(min-width: ${Variables.gridTheme.breakpoints.md}em)`);
  // Gives an empty name for a note without a field, for a field that isn't among those passed, and
  // when no fields were passed.
  const getFieldName = (fieldId: number | null) =>
    fields?.find(({ id }) => id === fieldId)?.name ?? "";
  return (
    <LongList
      estimatedHeight={260}
      gap={Spacing.regular}
      getKey={([first]) => first.id}
      items={chunk(notes, hasPairs ? 2 : 1)}
    >
      {(row) => (
        <NoteGrid>
          {row.map((note) => (
            <NoteCard key={note.id} fieldName={getFieldName(note.fieldId)} note={note} />
          ))}
        </NoteGrid>
      )}
    </LongList>
  );
};
