/*
 * Puts an address search above a help card that can be closed. A chosen result closes the card and
 * then goes on to the caller, while the card's own mark does no more than close it. That choice is
 * local state, so it lasts until the control unmounts.
 */
import { useState } from "react";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { Card } from "@/components/ui/card";
import type { SearchResult } from "@/lib/map";
import { GeocoderSearch } from "../GeocoderSearch";
import { CloseButton } from "./CloseButton";

interface SearchControlProps {
  onChange: (result: SearchResult) => void;
  /** Explains the search to who adds the farm's first field. */
  showHelp?: boolean;
}

/**
 * `minmax(0, 1fr)` and `minWidth: 0` let the search shrink below the width of its content where
 * the map is narrow.
 */
const styles = kitStyleSheet.create({
  search: {
    display: "grid",
    gap: Spacing.small,
    gridTemplateColumns: "minmax(0, 1fr)",
    minWidth: 0,
    pointerEvents: "auto",
    width: "21rem",
  },
  heading: { fontSize: Typography.sizes.lg, margin: `0 ${Spacing.xlarge} ${Spacing.xxsmall} 0` },
  text: { margin: 0 },
});

/** Finds the place of the field. */
export const SearchControl = ({ onChange, showHelp = false }: SearchControlProps) => {
  // Kept apart from `showHelp`, which may stay true: the card needs both. After a search, turning
  // `showHelp` on no longer opens it.
  const [isHelpClosed, setHelpClosed] = useState(false);
  const { css } = kitStyleSheet;

  // Picking a place follows the card's advice, so the card goes even if it was never closed by
  // hand.
  const choose = (result: SearchResult) => {
    setHelpClosed(true);
    onChange(result);
  };

  return (
    <div className={css(styles.search)}>
      <GeocoderSearch onChange={choose} />
      {showHelp && !isHelpClosed && (
        <Card className="border-caret-white caret-middle">
          <CloseButton onClick={() => setHelpClosed(true)}>x</CloseButton>
          <h3 className={css(styles.heading)}>Let's find your first field</h3>
          <p className={css(styles.text)}>Search for an address near the field you want to add</p>
        </Card>
      )}
    </div>
  );
};
