/*
 * Draws the bar for the selected rows of a list: a button that opens the possible actions in a
 * popover and, if asked for, a separate one for the dangerous action. The selection only decides
 * whether the bar is there at all; its wording and what the actions do come from the caller.
 */
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import type { IconName } from "@/components/ro-ru/icon";
import { Popover } from "@/components/ro-ru/popover";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { Button } from "./Button";
import { LeftButton } from "./LeftButton";

/**
 * The label is also the React key, so it has to be unique among the options.
 */
interface BulkOption {
  label: string;
  icon?: IconName;
  onClick: () => void;
}

interface BulkActionsProps {
  /** The selected records or their ids. */
  selection: Iterable<unknown>;
  /** The selection in words, as "3 activities". */
  selectionStatus: string;
  options: BulkOption[];
  /**
   * The action runs at the click, with no question asked here. Without buttonText, "3 activities"
   * gives "Delete 3 activities".
   */
  danger?: { action: () => void; buttonText?: string };
}

/**
 * An option has a transparent border from the start, so that colouring it on hover doesn't shift
 * the row. The bar is left out in print.
 */
const styles = kitStyleSheet.create({
  bar: {
    display: "flex",
    flexWrap: "wrap",
    margin: `${Spacing.xsmall} 0`,
    rowGap: Spacing.xsmall,
    "@media print": { display: "none" },
  },
  option: {
    alignItems: "center",
    border: "1px solid transparent",
    display: "flex",
    fontSize: Typography.sizes.rg,
    fontWeight: Typography.weights.regular,
    gap: Spacing.xsmall,
    justifyContent: "space-between",
    marginBottom: Spacing.xsmall,
    minHeight: Spacing.xxlarge,
    width: "100%",
    ":hover": {
      backgroundColor: "rgb(249, 252, 255)",
      borderColor: "rgb(123, 178, 234)",
      textDecoration: "none",
    },
    ":last-child": { marginBottom: 0 },
  },
  icon: { color: UIColors.green },
});

const Options = ({ options }: Pick<BulkActionsProps, "options">) =>
  options.map(({ label, icon, onClick }) => (
    <Button
      key={label}
      className={kitStyleSheet.css(styles.option)}
      icon={icon}
      iconClassName={kitStyleSheet.css(styles.icon)}
      iconRight={Boolean(icon)}
      link
      onClick={onClick}
    >
      {label}
    </Button>
  ));

/** What can be done with the selected rows of a list. */
export const BulkActions = ({ selection, selectionStatus, options, danger }: BulkActionsProps) => {
  // Arrays and sets share no count, so the selection is spread to be counted. It has to be
  // iterable anew at each render: a generator would be empty the second time.
  if ([...selection].length === 0) return null;
  return (
    <div className={kitStyleSheet.css(styles.bar)}>
      <Popover placement="bottom" content={<Options options={options} />}>
        <LeftButton color="secondary" hollow icon="buttonChevronDown" iconRight>
          {selectionStatus} selected
        </LeftButton>
      </Popover>
      {danger && (
        <Button color="danger" hollow onClick={danger.action}>
          {danger.buttonText ?? "Delete"} {selectionStatus}
        </Button>
      )}
    </div>
  );
};
