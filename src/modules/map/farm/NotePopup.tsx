/*
 * Shows one note in a popup: its text, then a line with people, date and a link for editing. The
 * note holds only the ids of its people, so their names are looked up in the list of all people;
 * until that has come, the line does without them.
 */
import { useQuery } from "@apollo/client/react";
import type { LatLngTuple } from "leaflet";
import { useState } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import type { BasicNoteFragment } from "@/collection/graphql/generated";
import { getAllPeople } from "@/collection/graphql/people";
import { MapPopup } from "@/components/map";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { Link } from "@/components/ro-ru/link";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { addressOf } from "@/lib/addressOf";
import { formatDate } from "@/lib/format";
import { getPopupOptions } from "./popupOptions";

interface NotePopupProps {
  note: BasicNoteFragment;
  place: LatLngTuple;
  onLeave: () => void;
}

/**
 * The doubled `&&` gives the margin more weight, so that it can win over Leaflet's own for
 * paragraphs in popups.
 */
const styles = kitStyleSheet.create({
  note: { fontSize: Typography.sizes.rg, overflowWrap: "anywhere" },
  text: { "&&": { margin: `0 0 ${Spacing.xsmall}` }, whiteSpace: "pre-line" },
});

/** What was seen at a place on the map, by whom and when. */
export const NotePopup = ({ note, place, onLeave }: NotePopupProps) => {
  // `FarmNotes` looks for `js-note-popup` under the pointer before it closes a note.
  const [options] = useState(() => getPopupOptions({ className: "map-popup js-note-popup" }));
  const { data } = useQuery(getAllPeople, { client: marketingClient });
  const names = note.people
    .map((id) => data?.people.find((person) => person.id === id)?.fullName)
    .filter(Boolean);
  // With no names the line would begin with a space, hence `trimStart`.
  const { css } = kitStyleSheet;
  return (
    <MapPopup onLeave={onLeave} options={options} place={place}>
      <div className={css(styles.note)}>
        {note.notes && <p className={css(styles.text)}>{note.notes}</p>}
        {`${names.join(", ")} - ${formatDate(note.date)} - `.trimStart()}
        <Link href={addressOf.note(note.id)}>edit</Link>
      </div>
    </MapPopup>
  );
};
