/*
 * Pins a small button to the top right corner of the nearest positioned ancestor and shows the
 * mark it is given. Screen readers hear "Close" whatever the mark is. The button holds no state,
 * so what closing means is up to `onClick`.
 */
import { UIColors } from "@/components/ro-ru/colors";
import { Mixins, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface CloseButtonProps {
  id?: string;
  /** The mark that is shown. */
  children: string;
  onClick: () => void;
}

const { close } = kitStyleSheet.create({
  close: {
    ...Mixins.uiControl,
    background: "none",
    border: 0,
    color: UIColors.medium,
    fontSize: Typography.sizes.xl,
    height: "2.5rem",
    lineHeight: 1,
    padding: 0,
    position: "absolute",
    right: Spacing.xxsmall,
    top: Spacing.xxsmall,
    width: "2.5rem",
  },
});

/** Closes the card that it stands in. */
export const CloseButton = ({ id, children, onClick }: CloseButtonProps) => (
  <button
    type="button"
    id={id}
    aria-label="Close"
    className={kitStyleSheet.css(close)}
    onClick={onClick}
  >
    {children}
  </button>
);
