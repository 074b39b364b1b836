/*
 * Draws one notice in the colour of its status, with a cross to close it. It has no timer and no
 * state: how long it stays is up to the parent, which has to remove it when onDismiss is called.
 */
import { ColorPalette } from "@/components/ro-ru/colors";
import { BorderRadius, Mixins, Spacing, Typography } from "@/components/ro-ru/constants";
import { CloseX } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { NOTIFICATION_DISMISS } from "@/lib/metrics";

/**
 * The keys are also the permitted statuses: ToastStatus is derived from them, and the check in
 * Toast reads them at run time.
 */
const backgroundColors = {
  error: ColorPalette["medium-red"],
  success: ColorPalette["seafoam-green"],
  warning: ColorPalette["light-yellow"],
};

export type ToastStatus = keyof typeof backgroundColors;

/**
 * Left and right at 0 with automatic margins centre the box, as its width is that of its content.
 * Inside .withNoticesBelow it moves to the bottom; there top must be "auto", or the box would
 * stretch between both edges.
 */
const styles = kitStyleSheet.create({
  toast: {
    position: "fixed",
    top: 95,
    left: 0,
    right: 0,
    // Above modals and full-screen sheets, the sign-in cover included.
    zIndex: 9999,
    display: "flex",
    alignItems: "center",
    justifyContent: "space-between",
    gap: Spacing.regular,
    boxSizing: "border-box",
    width: "fit-content",
    minWidth: Mixins.toRem(100),
    maxWidth: `min(${Mixins.toRem(480)}, 100% - ${Spacing.xxlarge})`,
    margin: "0 auto",
    padding: Spacing.small,
    borderRadius: BorderRadius.small,
    boxShadow: "0 2px 2px hsla(0, 0%, 0%, 0.05)",
    color: Typography.colors.primary,
    fontSize: Typography.sizes.lg,
    fontWeight: Typography.weights.medium,
    "& a": { textDecoration: "underline" },
    ".withNoticesBelow &": { bottom: Spacing.regular, top: "auto" },
  },
  message: { minWidth: 0, overflowWrap: "anywhere" },
  close: { flexShrink: 0, minWidth: Mixins.toRem(24) },
});

type ToastProps = {
  message: string;
  status: ToastStatus;
  onDismiss: () => void;
};

/** A short notice at the top of the window. */
export const Toast = ({ message, status, onDismiss }: ToastProps) => {
  // Types don't hold at run time, so an unknown status fails here and not as a notice without a
  // colour. Object.hasOwn also turns down inherited names such as "toString".
  if (!Object.hasOwn(backgroundColors, status)) throw new Error(`Invalid status "${status}"`);

  // Only the cross leads here, so a notice that the parent removes by itself isn't counted as
  // dismissed.
  const dismiss = () => {
    NOTIFICATION_DISMISS.track({ message });
    onDismiss();
  };

  return (
    <div
      role={status === "success" ? "status" : "alert"}
      className={kitStyleSheet.css(styles.toast, { backgroundColor: backgroundColors[status] })}
    >
      <span className={kitStyleSheet.css(styles.message)}>{message}</span>
      <CloseX
        color={Typography.colors.primary}
        className={kitStyleSheet.css(styles.close)}
        onClick={dismiss}
      />
    </div>
  );
};
