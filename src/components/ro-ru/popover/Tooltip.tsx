import {
  type FocusEvent,
  type MouseEvent,
  type ReactNode,
  useEffect,
  useId,
  useRef,
  useState,
} from "react";
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { placeBeside } from "./placeBeside";

export interface TooltipProps {
  children?: ReactNode;
  message: ReactNode;
  placement?: "top" | "bottom" | "left" | "right";
}

const styles = kitStyleSheet.create({
  wrapper: { display: "inline-block", ":hover": { cursor: "pointer" } },
  message: {
    backgroundColor: UIColors.dark,
    borderRadius: BorderRadius.medium,
    color: UIColors.white,
    cursor: "default",
    fontSize: Typography.sizes.sm,
    fontWeight: Typography.weights.regular,
    left: 0,
    lineHeight: 1.4,
    maxWidth: "min(18rem, calc(100vw - 1rem))",
    padding: `${Spacing.xsmall} ${Spacing.small}`,
    position: "fixed",
    textAlign: "left",
    top: 0,
    whiteSpace: "normal",
    width: "max-content",
    zIndex: 9000,
  },
});

const Message = ({ id, message, placement = "top" }: TooltipProps & { id: string }) => {
  const hint = useRef<HTMLSpanElement>(null);

  useEffect(() => {
    const floating = hint.current;
    if (!floating?.parentElement) return;
    return placeBeside(floating.parentElement, floating, { placement, strategy: "fixed", gap: 6 });
  }, [placement]);

  return (
    <span ref={hint} id={id} role="tooltip" className={kitStyleSheet.css(styles.message)}>
      {message}
    </span>
  );
};

/** A short hint beside its children while the pointer or the focus is on them. */
export const Tooltip = ({ children, message, placement }: TooltipProps) => {
  const id = useId();
  const [isShown, setShown] = useState(false);
  const show = () => setShown(true);
  const hide = () => setShown(false);
  // A click gives the focus too, and a closing dialog gives it back: neither asks for a hint.
  const showOnKeyboardFocus = (event: FocusEvent) => {
    if (event.target.matches(":focus-visible")) show();
  };
  // On a touch screen nothing else would hide it.
  const hideOnPress = ({ target }: MouseEvent) => {
    if (target instanceof Element && target.closest("a, button")) hide();
  };

  return (
    // biome-ignore lint/a11y: the children are the control, and take its keys
    <span
      className={kitStyleSheet.css(styles.wrapper)}
      aria-describedby={isShown ? id : undefined}
      onMouseEnter={show}
      onMouseLeave={hide}
      onFocus={showOnKeyboardFocus}
      onBlur={hide}
      onClick={hideOnPress}
    >
      {children}
      {isShown && message && <Message id={id} message={message} placement={placement} />}
    </span>
  );
};
