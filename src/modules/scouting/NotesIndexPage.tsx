/*
 * Shows the scouting notes of a crop year behind an access gate, with a sidebar that narrows them
 * down. The year comes from a shared hook and the filters are state of the page; both go into the
 * reading of the notes, so a change of either asks for another list. Fields are loaded separately
 * by the wrapper, and the cards are drawn once notes and fields are both there.
 */
import { useState } from "react";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { AccessGate } from "@/components/access";
import { FieldsFailure } from "@/components/field/FieldsFailure";
import { withBasicFields } from "@/components/field/withBasicFields";
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { BlankSlate } from "@/components/ro-ru/display";
import { LoadingFailure, LoadingWrapper } from "@/components/ro-ru/feedback";
import {
  Container,
  Content,
  ContentMain,
  ContentSidebar,
  Header,
  Stack,
} from "@/components/ro-ru/page";
import { CropYearPicker } from "@/components/ro-ru/picker";
import { type FilterState, Sidebar } from "@/components/ui/sidebar";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { addressOf } from "@/lib/addressOf";
import { formatCount } from "@/lib/format";
import { NoteList } from "./NoteList";
import { useListedNotes } from "./useListedNotes";

/**
 * Missing fields are reported on their own: the header, the picker and the sidebar stay usable,
 * and the count of notes can still appear while the cards are held back.
 */
const NotesIndex = withBasicFields(({ fields }: { fields?: BasicFieldFragment[] }) => {
  const [year] = useCurrentCropYear();
  const [filters, setFilters] = useState<FilterState>({ commodity_id: null });
  // Undefined notes differ from an empty list here. Undefined leaves out the count, the blank
  // slate and the cards, while an empty list brings up the blank slate.
  const { hasFailed, isLoading, notes, readAgain } = useListedNotes(year, filters);

  return (
    <Container>
      <Header title="Scouting" description={notes && formatCount(notes.length, "note")}>
        <CropYearPicker />
      </Header>
      <Content>
        <ContentSidebar>
          <Stack space={Spacing.large}>
            <Button color="secondary" display="block" href={addressOf.newNote()}>
              Add Note
            </Button>
            <Sidebar filterState={filters} onChange={setFilters} year={year} />
          </Stack>
        </ContentSidebar>
        <ContentMain>
          {!fields && <FieldsFailure />}
          {hasFailed && (
            <LoadingFailure onRetry={readAgain} title="Your notes could not be loaded" />
          )}
          {isLoading && <LoadingWrapper />}
          {notes?.length === 0 && (
            <BlankSlate icon="scouting" title={`No scouting notes added in ${year}`} />
          )}
          {fields && notes && <NoteList fields={fields} notes={notes} />}
        </ContentMain>
      </Content>
    </Container>
  );
});

/** The scouting notes of the selected crop year. */
export const NotesIndexPage = () => (
  <AccessGate featureName="scouting" permissionName="activities" title="Scouting">
    <NotesIndex />
  </AccessGate>
);
