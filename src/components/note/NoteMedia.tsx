/*
 * Draws the map of a note's place, followed by its pictures, in a grid of three columns. The
 * number of pictures becomes a class name, and the grid's rules choose the map's width from that
 * class, so the words in the list and in the selectors have to match.
 */
import { cx } from "@emotion/css";
import type { BasicNoteFragment } from "@/collection/graphql/generated";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { NotePicture } from "./NotePicture";
import { NotePlace } from "./NotePlace";
import { useIconPath } from "./useIconPath";

/**
 * The index is the number of pictures. Four give num-pics-four, so the map spans two cells, one
 * picture completes that row and three fill the next. Above six the lookup finds nothing and the
 * class ends in "more".
 */
const amounts = ["none", "one", "two", "three", "four", "five", "six"];

/** The map takes as many cells of its row as the pictures leave, so that no row has a gap. */
const { media } = kitStyleSheet.create({
  media: {
    display: "grid",
    gap: "2px",
    gridTemplateColumns: "repeat(3, minmax(0, 1fr))",
    ":empty": { display: "none" },
    "> *": { minHeight: 0, overflow: "hidden" },
    "> .map": { aspectRatio: "3 / 1", gridColumn: "span 3" },
    "> .picture": { aspectRatio: "1" },
    "&.num-pics-one > .map, &.num-pics-four > .map": { aspectRatio: "auto", gridColumn: "span 2" },
    "&.num-pics-two > .map, &.num-pics-five > .map": { aspectRatio: "1", gridColumn: "span 1" },
  },
});

/** Where a note was taken, and its pictures. */
export const NoteMedia = ({ note }: { note: BasicNoteFragment }) => {
  // Undefined until a place is known, and then no map is drawn; without pictures either, the grid
  // is empty and hides itself.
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
