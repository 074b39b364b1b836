import { cx } from "@emotion/css";
import { Children, cloneElement, isValidElement, type ReactNode } from "react";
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

/** A horizontal tab bar. */
export const Tabs = <Value extends TabProps["value"]>({
  className,
  onChange,
  value,
  size,
  children,
}: TabsProps<Value>) => (
  <div className={cx("tabs horizontal-tabs", className)} role="tablist">
    {Children.map(children, (tab) => {
      if (!isValidElement<TabElementProps<Value>>(tab)) return null;
      const { active = tab.props.value === value, value: ownValue } = tab.props;
      return cloneElement(tab, { size, active, onClick: () => onChange?.(ownValue) });
    })}
  </div>
);

Tabs.Tab = Tab;
