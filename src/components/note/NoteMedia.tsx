import { cx } from "@emotion/css";
import type { BasicNoteFragment } from "@/collection/graphql/generated";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { NotePicture } from "./NotePicture";
import { NotePlace } from "./NotePlace";
import { useIconPath } from "./useIconPath";

const amounts = ["none", "one", "two", "three", "four", "five", "six"];

const twoCells = { aspectRatio: "auto", gridColumn: "span 2" };

/** The map takes as many of the three columns as the pictures leave, so that no row has a gap. */
const { media } = kitStyleSheet.create({
  media: {
    display: "grid",
    gap: "2px",
    gridTemplateColumns: "repeat(3, minmax(0, 1fr))",
    ":empty": { display: "none" },
    "> .map": { aspectRatio: "3 / 1", gridColumn: "span 3" },
    "> .picture": { aspectRatio: "1", minHeight: 0, overflow: "hidden" },
    "&.num-pics-one > .map, &.num-pics-four > .map": twoCells,
    "&.num-pics-two > .map, &.num-pics-five > .map": { ...twoCells, gridRow: "span 2" },
  },
});

/** Where a note was taken, and its pictures. */
export const NoteMedia = ({ note }: { note: BasicNoteFragment }) => {
  const iconPath = useIconPath(note);
  const images = note.images ?? [];
  const classes = cx(
    "maps-and-images",
    note.geometry ? "has-map" : "no-map",
    images.length ? "has-image" : "no-image",
    `num-pics-${amounts[images.length] ?? "more"}`,
    kitStyleSheet.css(media),
  );
  return (
    <div className={classes}>
      {iconPath && <NotePlace className="map" src={iconPath} />}
      {images.map((file, position) => (
        <div key={file.filepickerId || position} className="picture">
          <NotePicture file={file} />
        </div>
      ))}
    </div>
  );
};
