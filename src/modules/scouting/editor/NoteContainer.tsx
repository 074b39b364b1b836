/*
 * Decides what the note editor starts with: a stored note that is read by its id, or a draft made
 * up from the signed-in user and the current enterprise. The editor tells the two apart by whether
 * the note has an id.
 */
import { getNoteById } from "@/collection/graphql/notes";
import { useReading } from "@/collection/graphql/useReading";
import { AccessGate } from "@/components/access";
import { LoadingWrapper, RecordView } from "@/components/ro-ru/feedback";
import { useAuth } from "@/context/auth";
import { useCurrentEnterprise } from "@/hooks";
import { NoteEditor } from "./NoteEditor";

interface NoteContainerProps {
  /** The field of a new note. */
  fieldId?: number;
  /** Without one, a new note is written. */
  noteId?: number;
}

const StoredNote = ({ id }: { id: number }) => (
  <RecordView
    list="scouting"
    of={useReading(getNoteById, { fetchPolicy: "cache-first", variables: { id } })}
    subject="This note"
    title=""
  >
    {({ note }) => <NoteEditor note={note} />}
  </RecordView>
);

/**
 * Waits for the user and the enterprise before it draws the editor, because that copies the note
 * into its state at the first render and would miss an enterprise or person that came later.
 */
const NewNote = ({ fieldId }: { fieldId?: number }) => {
  const { currentUser } = useAuth();
  const { currentEnterprise } = useCurrentEnterprise();
  if (!currentUser || !currentEnterprise) return <LoadingWrapper />;
  const note = {
    enterpriseId: currentEnterprise.id,
    ...(fieldId !== undefined && { fieldId }),
    geometry: null,
    images: [],
    people: [currentUser.id],
  };
  return <NoteEditor note={note} />;
};

/** The page on which a scouting note is written, changed or deleted. */
export const NoteContainer = ({ fieldId, noteId }: NoteContainerProps) =>
  noteId === undefined ? (
    <NewNote fieldId={fieldId} />
  ) : (
    <AccessGate featureName="scouting" permissionName="activities" title="Scouting">
      <StoredNote id={noteId} />
    </AccessGate>
  );
