import { cx } from "@emotion/css";
import { Children, cloneElement, isValidElement, type KeyboardEvent, type ReactNode } from "react";
import { Tab, type TabProps } from "./Tab";

interface TabsProps<Value> {
  className?: string;
  onChange?: (value: Value) => void;
  /** The value of the active tab. */
  value?: Value;
  size?: string;
  /** Tabs; an empty child, left by a condition, is skipped. */
  children?: ReactNode;
}

type TabElementProps<Value> = Omit<TabProps, "value"> & { value: Value };

const stepOfKey: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1 };

/** The arrow keys go from tab to tab, round the ends. */
const moveFocus = (event: KeyboardEvent<HTMLElement>) => {
  const step = stepOfKey[event.key];
  if (!step) return;
  const tabs = [...event.currentTarget.querySelectorAll<HTMLElement>("[role=tab]:enabled")];
  const focused = tabs.findIndex((tab) => tab.matches(":focus"));
  tabs.at((focused + step) % tabs.length)?.focus();
};

/** A horizontal tab bar. */
export const Tabs = <Value extends TabProps["value"]>({
  className,
  onChange,
  value,
  size,
  children,
}: TabsProps<Value>) => (
  <div className={cx("tabs horizontal-tabs", className)} onKeyDown={moveFocus} role="tablist">
    {Children.map(children, (tab) => {
      if (!isValidElement<TabElementProps<Value>>(tab)) return null;
      const { active = tab.props.value === value, value: ownValue } = tab.props;
      return cloneElement(tab, { size, active, onClick: () => onChange?.(ownValue) });
    })}
  </div>
);

Tabs.Tab = Tab;
