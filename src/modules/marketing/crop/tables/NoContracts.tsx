/*
 * Fills the place of an empty table with a bordered panel, whose text and button both hang on
 * onAdd. For "futures" it reads "Enter your futures contracts here" above a button when onAdd is
 * given, and "No futures contracts yet" without one otherwise.
 */
import { Button } from "@/components/ro-ru/button";
import { BorderRadius, Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/**
 * The kind goes into the sentence as it is, so it should be written in lower case.
 */
interface NoContractsProps {
  /** As in "futures". */
  kind: string;
  /** Missing for those who may not. */
  onAdd?: () => void;
}

const styles = kitStyleSheet.create({
  panel: {
    display: "flex",
    flexDirection: "column",
    alignItems: "center",
    gap: Spacing.regular,
    padding: Spacing.xxlarge,
    border: Borders.regular,
    borderRadius: BorderRadius.large,
    textAlign: "center",
  },
  text: { fontWeight: Typography.weights.bold },
});

/** In place of a table without contracts. */
export const NoContracts = ({ kind, onAdd }: NoContractsProps) => (
  <div className={kitStyleSheet.css(styles.panel)}>
    <span className={kitStyleSheet.css(styles.text)}>
      {onAdd ? `Enter your ${kind} contracts here` : `No ${kind} contracts yet`}
    </span>
    {onAdd && (
      <Button color="primary" onClick={onAdd}>
        Add new contracts
      </Button>
    )}
  </div>
);
