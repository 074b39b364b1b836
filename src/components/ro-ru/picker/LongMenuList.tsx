import { useVirtualizer } from "@tanstack/react-virtual";
import { isValidElement, type ReactElement, type ReactNode, useLayoutEffect, useRef } from "react";
import { components, type GroupBase, type MenuListProps, type OptionProps } from "react-select";

/** Shorter menus are drawn whole. */
const LONG = 100;
/** Of an option on one line, in pixels. */
const USUAL_HEIGHT = 36;

type OptionElement = ReactElement<Pick<OptionProps, "isFocused">>;

const isOption = (child: ReactNode): child is OptionElement =>
  isValidElement<object>(child) && "isFocused" in child.props;

const isLongList = (children: ReactNode): children is OptionElement[] =>
  Array.isArray(children) && children.length > LONG && children.every(isOption);

/** The options near the visible part of the menu. */
const OptionsInView = ({ options }: { options: OptionElement[] }) => {
  const list = useRef<HTMLDivElement>(null);
  const virtualizer = useVirtualizer({
    count: options.length,
    estimateSize: () => USUAL_HEIGHT,
    getScrollElement: () => list.current?.parentElement ?? null,
    initialRect: { height: 300, width: 0 },
    measureElement: (element) => element.getBoundingClientRect().height || USUAL_HEIGHT,
    overscan: 10,
  });
  const drawn = virtualizer.getVirtualItems();
  const focused = options.findIndex(({ props }) => props.isFocused);

  // The select itself brings an option into view, but only one that is drawn.
  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever scrolls may leave the option
  useLayoutEffect(() => {
    const isDrawn = drawn.some(({ index }) => index === focused);
    if (focused >= 0 && !isDrawn) virtualizer.scrollToIndex(focused, { align: "center" });
  }, [focused, options.length]);

  return (
    // Browsers that keep the view steady by themselves would undo the scrolling.
    <div ref={list} style={{ height: virtualizer.getTotalSize(), overflowAnchor: "none" }}>
      <div style={{ transform: `translateY(${drawn[0]?.start ?? 0}px)` }}>
        {drawn.map(({ index, key }) => (
          <div key={key} ref={virtualizer.measureElement} data-index={index}>
            {options[index]}
          </div>
        ))}
      </div>
    </div>
  );
};

/** The list of a select's menu. It opens at once with thousands of options too. */
export const LongMenuList = <Option, IsMulti extends boolean, Group extends GroupBase<Option>>({
  children,
  ...props
}: MenuListProps<Option, IsMulti, Group>) => (
  <components.MenuList {...props}>
    {isLongList(children) ? <OptionsInView options={children} /> : children}
  </components.MenuList>
);
