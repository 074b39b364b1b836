/*
 * Heads a list of contracts with its title, the share of the production covered, the switch
 * between open and closed, and a button to add one. It keeps no state: the status comes in as a
 * prop, and a choice goes out through onStatusChange.
 */
import type { ContractStatus } from "@/collection/graphql/generated";
import { OpenClosedTab, PercentProduction } from "@/components/marketing";
import { Button } from "@/components/ro-ru/button";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { largeText } from "@/components/ro-ru/styles/mediaQueries";

interface ContractsTableHeaderProps {
  /**
   * Tells PercentProduction what the share stands for. ContractsSection leaves it out, so futures
   * and options both count as "hedged".
   */
  category?: "hedged" | "sold";
  /** Missing for those who may not. */
  onAdd?: () => void;
  onStatusChange: (status: ContractStatus) => void;
  /**
   * Spread whole into PercentProduction, so the names must match its props. The category is given
   * after the spread and would win over one in here.
   */
  productionStats: { percentage: number; quantity: number };
  /**
   * The tab shows this value, so it moves only once the caller has stored the new status.
   */
  status: ContractStatus;
  title: string;
}

/**
 * Tab and button sit at opposite ends of one line. Under the largeText query they may wrap, with a
 * small gap between them.
 */
const styles = kitStyleSheet.create({
  header: { display: "flex", flexDirection: "column", gap: Spacing.regular },
  title: { margin: 0 },
  controls: {
    display: "flex",
    alignItems: "center",
    justifyContent: "space-between",
    [largeText]: { flexWrap: "wrap", gap: Spacing.small },
  },
  info: Typography.infoText,
});

/** The title of a crop's contracts, with how much of it they cover, and the choice of the listed ones. */
export const ContractsTableHeader = ({
  category = "hedged",
  onAdd,
  onStatusChange,
  productionStats,
  status,
  title,
}: ContractsTableHeaderProps) => {
  const { css } = kitStyleSheet;
  return (
    <div className={css(styles.header)}>
      <h3 className={css(styles.title)}>
        {title}{" "}
        <span className={css(styles.info)}>
          <PercentProduction {...productionStats} category={category} />
        </span>
      </h3>
      <div className={css(styles.controls)}>
        <OpenClosedTab onChange={onStatusChange} value={status} />
        {onAdd && (
          <Button color="primary" link onClick={onAdd}>
            + Add new
          </Button>
        )}
      </div>
    </div>
  );
};
