import { type MouseEvent, type PointerEvent, useEffect, useRef } from "react";
import { components, type GroupBase, type MenuProps } from "react-select";
import { useForwardedRef } from "@/hooks/useForwardedRef";
import { focusedElement } from "@/lib/dialog";

const isOption = ({ target }: MouseEvent) =>
  target instanceof Element && target.closest("[role=option]") !== null;

/**
 * A select's menu. A phone's keyboard, which comes after it, would hide its lower half, and goes once an
 * option is touched.
 */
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

  const pointerType = useRef("");
  const innerProps = {
    ...props.innerProps,
    onPointerDown: (event: PointerEvent) => {
      pointerType.current = event.pointerType;
    },
    // After the option's own click.
    onClick: (event: MouseEvent) => {
      if (pointerType.current === "touch" && isOption(event)) focusedElement().blur();
    },
  };
  return <components.Menu {...props} innerProps={innerProps} innerRef={menu} />;
};
