/*
 * Renders an anchor when there is an address and a button otherwise, with the same look and
 * content for both. The props are split three ways: the link hook makes the click handling, the
 * look becomes classes, and the rest goes to the element as it is.
 */
import {
  type AnchorHTMLAttributes,
  type ButtonHTMLAttributes,
  Children,
  type ElementType,
  type Ref,
} from "react";
import { type LinkClickOptions, useLinkClick } from "@/components/ro-ru/link";
import { ButtonContent, type ButtonContentProps } from "./ButtonContent";
import { type ButtonLook, getBtnClasses } from "./buttonStyles";

type ElementAttributes = ButtonHTMLAttributes<HTMLElement> &
  Pick<AnchorHTMLAttributes<HTMLElement>, "download" | "rel">;

/**
 * Whether there is an icon or a label is worked out from the props, so callers can't pass it.
 */
export interface ButtonProps
  extends Omit<ElementAttributes, "color" | "onClick">,
    Omit<ButtonLook, "hasIcon" | "hasLabel">,
    Omit<ButtonContentProps, "hasLabel">,
    LinkClickOptions<HTMLElement> {
  ref?: Ref<HTMLElement>;
}

/**
 * An empty address counts as none and gives a button, while "#" gives an anchor.
 */
const elementFor = (href?: string): ElementType => (href ? "a" : "button");

/** An anchor knows no disabled state: only without its address can no key follow it. */
const getLinkAttributes = ({ disabled, href, target }: ButtonProps) =>
  disabled ? { role: "link", "aria-disabled": true } : { href, target };

/** "circleAdd" reads "circle add". */
const wordsOf = (icon: string) => icon.replace(/[A-Z]/g, (letter) => ` ${letter.toLowerCase()}`);

/** The kit's clickable control: a button, or an anchor when it has an address. */
export const Button = ({
  children,
  className,
  color,
  display,
  hollow,
  href,
  icon,
  iconClassName,
  iconRight,
  lightWeight,
  link,
  loading,
  onClick,
  raised,
  replace,
  route,
  size,
  target,
  trigger = false,
  type = "button",
  ...attributes
}: ButtonProps) => {
  const click = useLinkClick({ href, onClick, replace, route, target, trigger });
  const { disabled, style, title } = attributes;
  // React leaves out null, undefined and booleans here, so a child of false counts as no label.
  const hasLabel = Children.toArray(children).length > 0;
  const shared = { color, hasLabel, hollow, iconRight, link, loading, size };
  const classes = getBtnClasses({
    ...shared,
    className,
    disabled,
    display,
    hasIcon: Boolean(icon),
    lightWeight,
    raised,
    style,
  });

  const Element = elementFor(href);
  const ownAttributes = href ? getLinkAttributes({ disabled, href, target }) : { type };
  // Only a lone icon needs a name made for it; a label or title already gives one.
  const name = icon && !hasLabel && !title ? wordsOf(icon) : undefined;
  // The order matters: a caller's aria-label replaces the made name, while the click handling and
  // classes come last and can't be replaced.
  return (
    <Element aria-label={name} {...ownAttributes} {...attributes} {...click} className={classes}>
      <ButtonContent {...shared} icon={icon} iconClassName={iconClassName}>
        {children}
      </ButtonContent>
    </Element>
  );
};
