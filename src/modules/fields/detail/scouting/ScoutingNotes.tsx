/*
 * Shows the notes of one field as cards, for one crop year or for all years. All notes are read at
 * once and narrowed first by field, then by year. Since a note's year can depend on its crop, the
 * crops are waited for only when a note needs them. With a year, the notes come with a way to add
 * another: a folding list on a phone, a grid and a button elsewhere.
 */
import { useYearFieldCrops } from "@/collection/graphql/fieldCrops";
import type { BasicNoteFragment } from "@/collection/graphql/generated";
import { getAllNotes } from "@/collection/graphql/notes";
import { useReading } from "@/collection/graphql/useReading";
import { BlankDetail, FailedDetail, ListWrapper } from "@/components/field/detail";
import { getNoteYear, NoteCard, NoteGrid } from "@/components/note";
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useViewType } from "@/hooks";
import { addressOf } from "@/lib/addressOf";
import { History } from "@/lib/history";

interface ScoutingNotesProps {
  fieldId: number;
  fieldName: string;
  /** Without a year, the notes of all years are shown. */
  year?: number;
}

const { add } = kitStyleSheet.create({ add: { marginTop: Spacing.regular } });

/** What was seen on a field. */
export const ScoutingNotes = ({ fieldId, fieldName, year }: ScoutingNotesProps) => {
  // All hooks are called ahead of the early returns below, as React needs them in the same order
  // on every render.
  const isPhone = useViewType() === "mobile";
  const { data, isLoading, readAgain } = useReading(getAllNotes);
  const crops = useYearFieldCrops(year);
  const addUrl = addressOf.newNote(fieldId);

  if (isLoading) return <LoadingWrapper />;
  if (!data) return <FailedDetail onRetry={readAgain} subject="The notes" />;
  const ofField = data.notes.filter((note) => note.fieldId === fieldId);
  // Notes without a crop can be placed without the crops, and without a year nothing is filtered.
  // In both cases slow or failed crops do not hold up the notes.
  const needsCrops = Boolean(year) && ofField.some(({ cropId }) => cropId);
  if (needsCrops && crops.isLoading) return <LoadingWrapper />;
  if (needsCrops && crops.hasFailed) {
    return <FailedDetail onRetry={crops.readAgain} subject="The notes" />;
  }

  // getNoteYear looks up the crop through getCropById. A note of last November that belongs to
  // this year's crop is thus listed under this year, not under that of its date.
  const notes = year
    ? ofField.filter((note) => getNoteYear(note, crops.getCropById) === year)
    : ofField;
  // Takes the notes as an argument because ListWrapper hands over only those it currently
  // displays.
  const draw = (shown: readonly BasicNoteFragment[]) => (
    <NoteGrid>
      {shown.map((note) => (
        <NoteCard key={note.id} fieldName={fieldName} note={note} />
      ))}
    </NoteGrid>
  );
  if (!notes.length) {
    return (
      <BlankDetail href={addUrl}>
        <span>Add note...</span>
      </BlankDetail>
    );
  }
  // The list of all years is drawn in full, with no folding and no button for adding.
  if (!year) return draw(notes);
  if (isPhone) {
    return (
      <ListWrapper
        buttonAction={() => History.navigate(addUrl, { trigger: true })}
        buttonLabel="Add note"
        list={notes}
      >
        {({ displayed }) => draw(displayed)}
      </ListWrapper>
    );
  }
  return (
    <>
      {draw(notes)}
      <Button className={kitStyleSheet.css(add)} href={addUrl} size="sm">
        + Add note
      </Button>
    </>
  );
};
