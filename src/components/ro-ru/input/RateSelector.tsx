/*
 * Offers rates as link buttons in a popover, opened from a button that shows the chosen rate's
 * name. The component keeps no choice itself: a click hands the rate's value to onClick, and label
 * and highlight change only when the caller passes another selected.
 */
import { Button } from "@/components/ro-ru/button";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { Popover } from "@/components/ro-ru/popover";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

export type AmountRate = "PER_ACRE" | "TOTAL";

interface Rate {
  name: string;
  value: AmountRate;
}

interface RateSelectorProps {
  onClick: (rate: AmountRate) => void;
  /**
   * The values serve as React keys, so no two rates may share one.
   */
  rates?: readonly Rate[];
  /**
   * Compared with the value of each rate, not its name. With null, or a text that matches none, no
   * option is highlighted and the trigger shows no name.
   */
  selected?: string | null;
}

const amountRates: readonly Rate[] = [
  { name: "per acre", value: "PER_ACRE" },
  { name: "total", value: "TOTAL" },
];

const styles = kitStyleSheet.create({
  trigger: {
    fontWeight: Typography.weights.regular,
    marginRight: "-0.625rem",
    minWidth: Spacing.xxxlarge,
    padding: Spacing.xxsmall,
  },
  rate: {
    display: "block",
    fontWeight: Typography.weights.regular,
    padding: `0 ${Spacing.xxsmall} ${Spacing.xsmall}`,
  },
  selected: { color: UIColors.blue },
});

/** Chooses, behind an input, whether its amount is per acre or the total. */
export const RateSelector = ({ onClick, rates = amountRates, selected }: RateSelectorProps) => {
  const { css } = kitStyleSheet;
  const options = rates.map(({ name, value }) => (
    <Button
      key={value}
      className={css(styles.rate, value === selected && styles.selected)}
      link
      onClick={() => onClick(value)}
    >
      {name}
    </Button>
  ));

  return (
    <Popover content={options} placement="bottom-end">
      <Button className={css(styles.trigger)} icon="buttonChevronDown" iconRight link>
        {rates.find(({ value }) => value === selected)?.name}
      </Button>
    </Popover>
  );
};
