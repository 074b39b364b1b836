/*
 * Shows one field's picture on a small map, with its date and name below. The map is mounted only
 * while the card is near the window and the field has a geometry, while the frame around it keeps
 * its height, so cards do not jump when maps come and go. A click on the map opens that very layer
 * on the field's page.
 */
import { upperFirst } from "lodash-es";
import { memo } from "react";
import { sanitizeImagery } from "@/collection/graphql/fieldLayers";
import type { FieldLayerFragment } from "@/collection/graphql/generated";
import { BasicFieldMap } from "@/components/field/map";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useIsInView } from "@/hooks/useIsInView";
import { addressOf } from "@/lib/addressOf";
import { formatFullDay } from "@/lib/format";
import { History } from "@/lib/history";

interface ImageryCardProps {
  layer: FieldLayerFragment;
  /** How the picture is coloured. */
  type: string;
}

/**
 * The fixed height of the place is needed: with strict containment a box takes no size from its
 * content and would collapse. The 310px stand in for a card's height until the browser has laid it
 * out once, and then it remembers the real one. Print turns this off, so that cards far down the
 * page are drawn as well.
 */
const styles = kitStyleSheet.create({
  card: {
    border: Borders.regular,
    borderRadius: BorderRadius.medium,
    boxSizing: "border-box",
    // The browser lays out only the cards near the window.
    containIntrinsicSize: "auto 310px",
    contentVisibility: "auto",
    maxWidth: "100%",
    padding: Spacing.regular,
    width: "calc(18rem + 2px)",
    "@media print": { breakInside: "avoid", contentVisibility: "visible" },
  },
  place: {
    backgroundColor: GreyColors.smoke95,
    borderRadius: "4px",
    // Leaflet measures while it builds a map. So it need not lay out the whole page each time.
    contain: "strict",
    height: "16rem",
    marginBottom: Spacing.regular,
  },
  map: { height: "100%" },
  date: { color: UIColors.quiet, fontSize: Typography.sizes.sm },
  name: {
    fontSize: Typography.sizes.lg,
    fontWeight: Typography.weights.medium,
    lineHeight: 1.4,
    margin: 0,
    overflowWrap: "anywhere",
  },
});

/**
 * Gives the map the sanitized layer for the chosen type, or null while the layer is hidden. It
 * lives outside the component so that the map gets the same function on every render.
 */
const computeLayer = (isVisible: boolean, record: FieldLayerFragment, type?: string) =>
  isVisible ? sanitizeImagery(record, type).layer : null;

/** The latest picture of a field. Far from the window its map is given up: a farm has hundreds. */
export const ImageryCard = memo(({ layer, type }: ImageryCardProps) => {
  // The layer's own id and the field's id both go into the address. A missing date leaves its line
  // empty.
  const { date, field, id } = layer;
  // Changes as the user scrolls. This is the card's own state, so memo does not hold it back,
  // while it does spare the card when the page redraws with the same layer and type.
  const [ref, isNear] = useIsInView("1500px");
  // Raises the first letter alone: "north forty" becomes "North forty".
  const name = upperFirst(field.name);
  const { css } = kitStyleSheet;
  return (
    <article ref={ref} aria-label={name} className={css(styles.card)}>
      <div className={css(styles.place)}>
        {isNear && field.geometry && (
          <BasicFieldMap
            backdrop
            centroid={field.centroid}
            className={css(styles.map)}
            computeLayer={computeLayer}
            geometry={field.geometry}
            layer={layer}
            onClick={() =>
              History.navigate(addressOf.fieldLayers(field.id, { type: "imagery", id }), {
                trigger: true,
              })
            }
            type={type}
            zoom={14}
          />
        )}
      </div>
      <div className={css(styles.date)}>{date && formatFullDay(date).toUpperCase()}</div>
      <h3 className={css(styles.name)}>{name}</h3>
    </article>
  );
});
