import { ServerError } from "@apollo/client/errors";
import { useQuery } from "@apollo/client/react";
import { useEffect } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import { getNoteById } from "@/collection/graphql/notes";
import { AccessGate } from "@/components/access";
import { LoadingFailure, LoadingWrapper } from "@/components/ro-ru/feedback";
import { Container, Header } from "@/components/ro-ru/page";
import { useAuth } from "@/context/auth";
import { useCurrentEnterprise } from "@/hooks";
import { History } from "@/lib/history";
import { NoteEditor } from "./NoteEditor";

interface NoteContainerProps {
  /** The field of a new note. */
  fieldId?: number;
  /** Without one, a new note is written. */
  noteId?: number;
}

/** The client need not tell of a note that has gone. */
const context = { mayBeGone: true };

const NOT_FOUND = 404;

const StoredNote = ({ id }: { id: number }) => {
  const { data, error, loading, refetch } = useQuery(getNoteById, {
    client: marketingClient,
    context,
    variables: { id },
  });
  const isGone = ServerError.is(error) ? error.statusCode === NOT_FOUND : data?.note === null;
  useEffect(() => {
    if (isGone) History.navigate("scouting", { replace: true, trigger: true });
  }, [isGone]);

  if (isGone) return null;
  if (data?.note) return <NoteEditor note={data.note} />;
  return (
    <Container>
      <Header />
      {loading ? (
        <LoadingWrapper />
      ) : (
        <LoadingFailure onRetry={refetch} title="This note could not be loaded" />
      )}
    </Container>
  );
};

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
    <AccessGate permissionName="activities" title="Scouting">
      <StoredNote id={noteId} />
    </AccessGate>
  );
