import { cx } from "@emotion/css";
import { type Ref, useEffect, useRef } from "react";
import type { ChooserOptionProps } from "./sections";

interface ListedOptionProps extends ChooserOptionProps {
  id?: string;
  isFocused?: boolean;
  isSelected?: boolean;
  onClick?: () => void;
  ref?: Ref<HTMLDivElement>;
}

/** One thing to choose. */
export const ChooserOption = ({
  children,
  icon,
  id,
  isFocused = false,
  isSelected = false,
  onClick,
  secondary = false,
  title,
}: ListedOptionProps) => {
  const element = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const list = element.current?.offsetParent;
    if (!isFocused || !element.current || !list) return;
    // The option before it stays in sight.
    list.scrollTop = element.current.offsetTop - element.current.offsetHeight - 4;
  }, [isFocused]);

  return (
    // biome-ignore lint/a11y/useFocusableInteractive: the focus stays in the filter
    // biome-ignore lint/a11y/useKeyWithClickEvents: the filter hears the keys
    <div
      ref={element}
      id={id}
      role="option"
      aria-selected={isSelected}
      className={cx("result", { selected: isSelected, secondary, focused: isFocused })}
      onClick={onClick}
    >
      {icon && <img className="icon" src={icon} alt="" />}
      <div className="title">{children}</div>
      {title && <div className="sub">{title}</div>}
    </div>
  );
};
