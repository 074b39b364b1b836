/*
 * Draws the choices for one kind of alert: its description, a checkbox for each way of being told,
 * and the season choice if the kind is rainfall. It holds no choices of its own. What is checked
 * comes from `subscription`, and each click goes up through `onChange`, so a box changes when the
 * parent passes the new value back down.
 */
import { type ReactNode, useId } from "react";
import type { GetUserSubscriptionsQuery } from "@/collection/graphql/generated";
import { Checkbox } from "@/components/ro-ru/choice";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { RainfallOptions } from "./RainfallOptions";

export type Subscription = GetUserSubscriptionsQuery["subscriptions"][number];

const styles = kitStyleSheet.create({
  alert: { marginBottom: Spacing.large },
  ways: { display: "flex", gap: Spacing.large, margin: `${Spacing.xsmall} 0` },
});

/**
 * The keys double as field names of a subscription: the same `way` picks the label, reads the
 * checked state and names the field that changes.
 */
const labels = { email: "Email", push: "Mobile" } as const;

interface AlertChoiceProps {
  description: ReactNode;
  subscription: Subscription;
  ways: readonly (keyof typeof labels)[];
  /**
   * Gets just the field that changed, such as `{ push: true }` or `{ options: { winter: false }
   * }`. The caller has to merge it into the whole subscription.
   */
  onChange: (changes: Partial<Subscription>) => void;
}

/** How the user hears of one kind of alert. */
export const AlertChoice = ({ description, onChange, subscription, ways }: AlertChoiceProps) => {
  const id = useId();
  const { css } = kitStyleSheet;
  return (
    <div className={css(styles.alert)}>
      <div id={id}>{description}</div>
      <fieldset aria-labelledby={id} className={css(styles.ways)}>
        {ways.map((way) => (
          <Checkbox
            checked={subscription[way]}
            key={way}
            label={labels[way]}
            onChange={({ target }) => onChange({ [way]: target.checked })}
          />
        ))}
      </fieldset>
      {subscription.notificationType === "rainfall" && (
        <RainfallOptions
          onChange={(options) => onChange({ options })}
          options={subscription.options}
        />
      )}
    </div>
  );
};
