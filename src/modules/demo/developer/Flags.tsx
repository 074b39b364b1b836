/*
 * Shows three grids for reading only: the release flags, the features of the current enterprise
 * and the permissions of the current user. Each source is turned into pairs of key and content,
 * which one shared grid component lays out in a titled section. The values come from hooks, so the
 * grids follow what these return at each render.
 */
import { sortBy } from "lodash-es";
import type { ReactNode } from "react";
import { Borders, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useAuth } from "@/context/auth";
import { useCurrentEnterprise, useReleaseFlags } from "@/hooks";
import { Section } from "./Section";

const styles = kitStyleSheet.create({
  grid: { display: "grid", gap: 10 },
  cell: { border: Borders.regular, overflowWrap: "anywhere", padding: Spacing.xsmall },
});

const { css } = kitStyleSheet;

interface CellsProps {
  /**
   * The key is also the React key of its cell, so it has to be unique within one grid.
   */
  cells: [key: string, content: ReactNode][];
  title: string;
  /** Counts pixels, unless the page is narrower. */
  width: number;
}

const Cells = ({ cells, title, width }: CellsProps) => (
  <Section title={title}>
    <div
      className={css(styles.grid)}
      style={{ gridTemplateColumns: `repeat(auto-fill, minmax(min(${width}px, 100%), 1fr))` }}
    >
      {cells.map(([key, content]) => (
        <div key={key} className={css(styles.cell)}>
          {content}
        </div>
      ))}
    </div>
  </Section>
);

/**
 * React draws nothing for booleans and throws on plain objects, so both become JSON: true is shown
 * as "true", and an object as {"enabled":true}. A string, a number or undefined gives null, which
 * leaves only the flag's name in the cell.
 */
const writeFlag = (value: unknown) =>
  typeof value === "boolean" || typeof value === "object" ? JSON.stringify(value) : null;

/** What is switched on for this user and this farm. */
export const Flags = () => {
  const flags = useReleaseFlags();
  // The enterprise and the user may both be absent. sortBy turns undefined into an empty array, so
  // such a grid keeps its title and has no cells.
  const { currentEnterprise } = useCurrentEnterprise();
  const { currentUser } = useAuth();
  return (
    <>
      <Cells
        title="LaunchDarkly flags"
        width={300}
        cells={Object.entries(flags).map(([key, value]) => [
          key,
          <>
            <strong>{key}:</strong> <code>{writeFlag(value)}</code>
          </>,
        ])}
      />
      <Cells
        title="Enterprise available features"
        width={200}
        cells={sortBy(currentEnterprise?.features).map((feature) => [feature, feature])}
      />
      <Cells
        title="User permissions"
        width={200}
        cells={sortBy(currentUser?.policy?.permissions, "feature").map(({ actions, feature }) => [
          feature,
          <>
            <h5 style={{ marginTop: 0 }}>{feature}</h5>
            {sortBy(actions).join(", ")}
          </>,
        ])}
      />
    </>
  );
};
