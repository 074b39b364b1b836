/*
 * Shows a crop selector and the caller's further filters, plainly on wide screens and inside a
 * folding card on narrow ones. The filter values belong to the owner: a change of crop is merged
 * into a copy of them and reported, and the new choice shows when the owner passes it back. The
 * sidebar itself remembers just whether the card is folded.
 */
import { cx } from "@emotion/css";
import { type ReactNode, useState } from "react";
import { Responsive, type ViewportSize } from "@/components/mixins";
import { UIColors } from "@/components/ro-ru/colors";
import { Borders, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { CropSelector } from "../CropSelector";
import { Collapsable } from "../collapsable";
import { FilterIcon } from "../icons";

/**
 * Keys other than the commodity are carried along unread, so an owner can keep filters of its own
 * here.
 */
export interface FilterState {
  commodity_id?: number | null;
  [filter: string]: unknown;
}

interface SidebarProps {
  filterState: FilterState;
  onChange?: (filterState: FilterState) => void;
  /** The crops of this year are offered. */
  year?: number;
  /** Further filters, which report to their owner. */
  children?: ReactNode;
}

/**
 * The padding sits on the inner element, and its lower part is dropped while folded, so that it
 * adds no height to the closed card.
 */
const { card } = kitStyleSheet.create({
  card: {
    backgroundColor: UIColors.white,
    border: Borders.regular,
    borderRadius: "0.375rem",
    ".card-title": {
      alignItems: "center",
      background: "none",
      border: 0,
      cursor: "pointer",
      display: "flex",
      fontWeight: 500,
      justifyContent: "space-between",
      padding: Spacing.regular,
      width: "100%",
    },
    ".card-body > div": { padding: `0 ${Spacing.regular}` },
    ".card-body:not(.collapsed) > div": { paddingBottom: Spacing.regular },
  },
});

/** The filters beside a list; on narrow screens a card that opens. */
export const Sidebar = Responsive<SidebarProps>(
  ({ filterState, onChange, year, viewportSize, children }: SidebarProps & ViewportSize) => {
    // Stands before the early return below, because hooks must run in the same order at each
    // width.
    const [isCollapsed, setCollapsed] = useState(true);
    // Built once for both layouts, so they can't drift apart.
    const filters = (
      <>
        <CropSelector
          activeCommodity={filterState.commodity_id}
          onChange={(change) => onChange?.({ ...filterState, ...change })}
          year={year}
        />
        {children}
      </>
    );
    if (!["xs", "sm"].includes(viewportSize)) {
      return <div className="js-completesidebar">{filters}</div>;
    }

    // Goes to the title and the body alike; the card's styles look for this class on the body.
    const collapsed = { collapsed: isCollapsed };
    return (
      <div className={cx("js-completesidebar card sidebar-card", kitStyleSheet.css(card))}>
        <button
          type="button"
          aria-expanded={!isCollapsed}
          className={cx("card-title clickable", collapsed)}
          onClick={() => setCollapsed(!isCollapsed)}
        >
          {isCollapsed ? "Filter..." : "Hide Filters..."}
          <FilterIcon />
        </button>
        <Collapsable className={cx("card-body", collapsed)} collapse={isCollapsed}>
          {filters}
        </Collapsable>
      </div>
    );
  },
);
