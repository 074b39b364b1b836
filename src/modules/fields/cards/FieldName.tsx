/*
 * Shows a field's name and, when asked to, the name of its group in small uppercase letters above
 * it.
 */
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { UIColors } from "@/components/ro-ru/colors";
import { Mixins, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface FieldNameProps {
  field: BasicFieldFragment;
  /** Set where the list isn't divided by groups. */
  showGroupName?: boolean;
}

/**
 * Both spans are blocks, so each gets its own line even inside the inline span of a card's link.
 */
const styles = kitStyleSheet.create({
  group: {
    ...Mixins.cutOff,
    color: UIColors.quiet,
    display: "block",
    fontSize: Typography.sizes.xs,
    fontWeight: Typography.weights.medium,
    letterSpacing: "0.04em",
    lineHeight: 1.4,
    textTransform: "uppercase",
  },
  name: {
    ...Mixins.cutOff,
    color: Typography.colors.primary,
    display: "block",
    fontSize: Typography.sizes.lg,
    fontWeight: Typography.weights.medium,
    lineHeight: 1.4,
  },
});

/** A field's name below that of its group. */
export const FieldName = ({ field, showGroupName }: FieldNameProps) => {
  const { css } = kitStyleSheet;
  // The card's hover style underlines whatever has a `title`, so the group's span must do without
  // one. A field without a group gets no empty line.
  return (
    <>
      {showGroupName && field.group && (
        <span className={css(styles.group)}>{field.group.name}</span>
      )}
      <span className={css(styles.name)} title={field.name}>
        {field.name}
      </span>
    </>
  );
};
