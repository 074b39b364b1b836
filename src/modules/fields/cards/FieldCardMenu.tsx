/*
 * Offers the actions on one field behind a popover button, for the card as well as the compact
 * row. The handlers for editing, adding and deleting come from FieldIndexContext, and the menu
 * only passes on which field was chosen. Without that context, or before the place has been in
 * view, the box stays empty but keeps its size.
 */
import { useContext } from "react";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { type OptionShape, PopoverButton } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useHasBeenInView } from "@/hooks/useHasBeenInView";
import { isNative, navigateToPoint } from "@/mobile";
import { FieldIndexContext, type FieldIndexValue } from "../FieldIndexContext";

// The button's place, so that nothing moves when it is drawn.
const { place } = kitStyleSheet.create({
  place: {
    flex: "none",
    height: Spacing.xxlarge,
    width: Spacing.xxlarge,
    "@media print": { display: "none" },
  },
});

/**
 * The empty list is spread into the options and adds no entry there.
 */
const getNavigation = ({ centroid, name }: BasicFieldFragment): OptionShape[] => {
  if (!isNative() || centroid?.type !== "Point") return [];
  // A Point holds its longitude first: [-93.6, 41.6] gives latitude 41.6 and longitude -93.6.
  const [longitude, latitude] = centroid.coordinates;
  const onSelect = () => navigateToPoint({ latitude, longitude, name });
  return [{ label: "Navigate here", onSelect }];
};

const getOptions = (field: BasicFieldFragment, index: FieldIndexValue): OptionShape[] => [
  { label: "Edit field attributes", onSelect: () => index.onEditField(field.id) },
  { label: "Edit field boundaries", onSelect: () => index.onEditBoundaries(field.id) },
  { label: "Add crop", onSelect: () => index.onAddCrop(field.id) },
  ...getNavigation(field),
  { label: "Delete field", color: "danger", onSelect: () => index.onDeleteField(field) },
];

/** What can be done with a field of the list. */
export const FieldCardMenu = ({ field }: { field: BasicFieldFragment }) => {
  const index = useContext(FieldIndexContext);
  const [ref, hasBeenInView] = useHasBeenInView();
  return (
    <div ref={ref} className={kitStyleSheet.css(place)}>
      {hasBeenInView && index && <PopoverButton options={getOptions(field, index)} />}
    </div>
  );
};
