import { Children, isValidElement, type ReactNode, type UIEvent, useState } from "react";
import { components, type GroupBase, type MenuListProps, type OptionProps } from "react-select";

/** How many options are drawn at first, and more each time when the last ones come near. */
const STEP = 50;
const NEAR = 400;

const isFocused = (child: ReactNode) =>
  isValidElement<Partial<OptionProps>>(child) && child.props.isFocused;

/** The list of a select's menu. Of a thousand options it draws only those down to where people look. */
export const GrowingMenuList = <Option, IsMulti extends boolean, Group extends GroupBase<Option>>({
  children,
  ...props
}: MenuListProps<Option, IsMulti, Group>) => {
  const [count, setCount] = useState(STEP);
  const options = Children.toArray(children);
  // The arrow keys may lead from the first option to the last.
  const end = Math.max(count, options.findIndex(isFocused) + STEP);
  const grow = ({ currentTarget: { clientHeight, scrollHeight, scrollTop } }: UIEvent) => {
    const isNear = scrollHeight - scrollTop - clientHeight < NEAR;
    if (isNear && end < options.length) setCount(end + STEP);
  };
  return (
    <components.MenuList {...props} innerProps={{ ...props.innerProps, onScroll: grow }}>
      {options.slice(0, end)}
    </components.MenuList>
  );
};
