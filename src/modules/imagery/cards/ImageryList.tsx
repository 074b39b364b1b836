/*
 * Lays out cards in rows that wrap, centred on a phone, and passes the same type to each.
 */
import type { FieldLayerFragment } from "@/collection/graphql/generated";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { phone } from "@/components/ro-ru/styles/mediaQueries";
import { ImageryCard } from "./ImageryCard";

interface ImageryListProps {
  layers: readonly FieldLayerFragment[];
  /** How the pictures are coloured. */
  type: string;
}

const { list } = kitStyleSheet.create({
  list: {
    display: "flex",
    flexWrap: "wrap",
    gap: Spacing.regular,
    [phone]: { justifyContent: "center" },
  },
});

/**
 * Cards are keyed by field, not by layer, so a newer picture of a field updates its card in place.
 * This needs a list with at most one layer per field.
 */
export const ImageryList = ({ layers, type }: ImageryListProps) => (
  <div className={kitStyleSheet.css(list)}>
    {layers.map((layer) => (
      <ImageryCard key={layer.field.id} layer={layer} type={type} />
    ))}
  </div>
);
