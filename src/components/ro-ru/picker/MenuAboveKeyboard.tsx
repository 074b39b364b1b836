import { useEffect } from "react";
import { components, type GroupBase, type MenuProps } from "react-select";
import { useForwardedRef } from "@/hooks/useForwardedRef";

/** A select's menu. A phone's keyboard, which comes after it, would hide its lower half. */
export const MenuAboveKeyboard = <
  Option,
  IsMulti extends boolean,
  Group extends GroupBase<Option>,
>({
  innerRef,
  ...props
}: MenuProps<Option, IsMulti, Group>) => {
  const menu = useForwardedRef(innerRef);
  useEffect(() => {
    const show = () => menu.current?.scrollIntoView({ block: "nearest" });
    window.visualViewport?.addEventListener("resize", show);
    return () => window.visualViewport?.removeEventListener("resize", show);
  }, [menu]);
  return <components.Menu {...props} innerRef={menu} />;
};
