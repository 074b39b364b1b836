/*
 * Renders one group of bins as a grid of cards under an optional heading. The fold state lives
 * here and is shared by the heading, which flips it, and the Collapsable, which obeys it. Without
 * a heading nothing can flip it, so the cards stay unfolded.
 */
import { sumBy } from "lodash-es";
import { useState } from "react";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { Collapsable } from "@/components/ui/collapsable";
import { formatCount, formatWhole } from "@/lib/format";
import { BinCard } from "./BinCard";
import { BinGroupHeading } from "./BinGroupHeading";
import type { BinGroup } from "./describeStorage";

interface BinGroupSectionProps extends BinGroup {
  /** A farm with one group needs none. */
  hasHeading: boolean;
}

/**
 * Columns are at least 15rem wide, but never wider than the grid: in a space of 10rem, min()
 * yields 10rem and a single column fits without overflowing.
 */
const { cards } = kitStyleSheet.create({
  cards: {
    display: "grid",
    gap: Spacing.regular,
    gridTemplateColumns: "repeat(auto-fill, minmax(min(15rem, 100%), 1fr))",
  },
});

/**
 * Capacities of 5000 and 0 give two bins and 5000 bu. The capacity is left out when the sum is 0.
 */
const describe = ({ bins }: Pick<BinGroup, "bins">) => {
  const count = formatCount(bins.length, "bin");
  const capacity = sumBy(bins, "capacity");
  return capacity > 0 ? `${count}, ${formatWhole(capacity)} bu capacity` : count;
};

/** The bins of a group, which folds away. */
export const BinGroupSection = ({ bins, hasHeading, name }: BinGroupSectionProps) => {
  const [isCollapsed, setCollapsed] = useState(false);
  return (
    <section>
      {hasHeading && (
        <BinGroupHeading
          description={describe({ bins })}
          isCollapsed={isCollapsed}
          name={name}
          onToggle={() => setCollapsed(!isCollapsed)}
        />
      )}
      <Collapsable collapse={isCollapsed}>
        <div className={kitStyleSheet.css(cards)}>
          {bins.map((filled) => (
            <BinCard key={filled.bin.cid} {...filled} />
          ))}
        </div>
      </Collapsable>
    </section>
  );
};
