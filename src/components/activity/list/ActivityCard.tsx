/*
 * Draws one activity as a card with its status, day, kind of work, field and products, beside a
 * button for its popover. The card takes ready status text and flags and works out no status
 * itself. A press on it navigates to the activity's page through the app's history.
 */
import { uniq, upperFirst } from "lodash-es";
import { UIColors } from "@/components/ro-ru/colors";
import { Mixins, Spacing, Typography } from "@/components/ro-ru/constants";
import { Card } from "@/components/ro-ru/display";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { addressOf } from "@/lib/addressOf";
import { formatDay } from "@/lib/format";
import { History } from "@/lib/history";
import { ActivityPopoverButton, type EditableActivity } from "./ActivityPopoverButton";
import type { StatusFlags } from "./activityStatus";

/**
 * Adds what the card shows to what the popover button needs, so one object serves both.
 */
export type CardActivity = EditableActivity &
  Pick<StatusFlags, "isCancelled" | "isOverdue"> & {
    /**
     * Without a field, upperFirst gives empty text and the title ends after "At".
     */
    field?: { name: string };
    /**
     * Rows may repeat a product: A, B, A is shown as "A B".
     */
    inputs: readonly { product: { name: string } }[];
    statusText: string | null;
    type: { name: string } | null;
  };

/** Each product once. */
export const getProductNames = (inputs: readonly { product: { name: string } }[]): string =>
  uniq(inputs.map(({ product }) => product.name)).join(" ");

/**
 * A flex item doesn't shrink below its content by default. The minWidth of 0 lets long texts give
 * way, so that the button keeps its place in the row.
 */
const styles = kitStyleSheet.create({
  content: { display: "flex", gap: Spacing.small, justifyContent: "space-between" },
  texts: { minWidth: 0 },
  status: {
    color: UIColors.green,
    fontSize: Typography.sizes.sm,
    fontWeight: Typography.weights.medium,
    textTransform: "uppercase",
  },
  late: { color: UIColors.danger },
  title: { fontWeight: Typography.weights.medium, overflowWrap: "anywhere" },
  products: { ...Mixins.cutOff, color: UIColors.quiet, fontSize: Typography.sizes.mn },
});

const { css } = kitStyleSheet;

/** An activity on a phone. A press opens its page. */
export const ActivityCard = ({ activity }: { activity: CardActivity }) => {
  // Cancelled and overdue share the danger color, which replaces the green because it comes later
  // in the css call.
  const { date, field, id, inputs, isCancelled, isOverdue, statusText, type } = activity;
  return (
    <Card onClick={() => History.navigate(addressOf.activity(id), { trigger: true })}>
      <div className={css(styles.content)}>
        <div className={css(styles.texts)}>
          <div>
            <span className={css(styles.status, (isCancelled || isOverdue) && styles.late)}>
              {statusText}
            </span>{" "}
            {formatDay(date)}
          </div>
          <div className={css(styles.title)}>
            {type?.name ?? "Unknown"} At {upperFirst(field?.name)}
          </div>
          <div className={css(styles.products)}>{getProductNames(inputs)}</div>
        </div>
        <ActivityPopoverButton activity={activity} />
      </div>
    </Card>
  );
};
