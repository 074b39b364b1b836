import { cx } from "@emotion/css";
import { Children, type ComponentPropsWithRef } from "react";
import { Button, CancelButton } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { SaveButton } from "@/components/ro-ru/form";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const styles = kitStyleSheet.create({
  group: {
    display: "flex",
    flexDirection: "row-reverse",
    gap: Spacing.regular,
    "@media (max-width: 60rem)": { flexDirection: "column", gap: Spacing.xsmall },
  },
  spread: {
    "@media (min-width: 60.001rem)": { "> :nth-child(3)": { marginRight: "auto" } },
  },
});

type ModalActionButton = {
  action: () => void;
  buttonText: string;
  disabled?: boolean;
  /** What the button started is under way. */
  loading?: boolean;
};

type ApplyButton = (ModalActionButton | (Omit<ModalActionButton, "action"> & { form: string })) & {
  /** The form lacks something. A press marks what. */
  isIncomplete?: boolean;
};

type ModalActionButtonGroupProps = ComponentPropsWithRef<"div"> & {
  /** With a form's id in place of an action it submits that form, as the Enter key does. */
  apply?: ApplyButton;
  cancel?: ModalActionButton | false | null;
  danger?: ModalActionButton | false | null;
  /** "spread" puts the third button at the far left. */
  variant?: "spread" | "clustered";
};

/**
 * The action buttons of a modal: one to three children in the order primary, secondary, delete, or
 * the same as the records `apply`, `cancel` and `danger`.
 */
export const ModalActionButtonGroup = ({
  apply,
  cancel,
  danger,
  variant = "spread",
  children,
  className,
  ...props
}: ModalActionButtonGroupProps) => {
  const look = kitStyleSheet.css(styles.group, variant === "spread" && styles.spread);
  const childCount = Children.count(children);
  if (childCount >= 1 && childCount <= 3) {
    return (
      <div {...props} className={cx(look, className)}>
        {children}
      </div>
    );
  }
  return (
    <div className={look}>
      {apply && (
        <SaveButton
          disabled={apply.disabled}
          isIncomplete={apply.isIncomplete}
          loading={apply.loading}
          {...("form" in apply ? { form: apply.form, type: "submit" } : { onClick: apply.action })}
        >
          {apply.buttonText}
        </SaveButton>
      )}
      {cancel && (
        <CancelButton disabled={cancel.disabled} onClick={cancel.action}>
          {cancel.buttonText}
        </CancelButton>
      )}
      {danger && (
        <Button color="danger" hollow disabled={danger.disabled} onClick={danger.action}>
          {danger.buttonText}
        </Button>
      )}
    </div>
  );
};
