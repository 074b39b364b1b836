import type { KeyboardEvent, MouseEvent } from "react";

/** A click on a part of a table, with that part's own properties. */
export type PartClick<Props> = (event: MouseEvent<HTMLElement>, props: Props) => void;

const clickOnEnter = (event: KeyboardEvent<HTMLElement>) => {
  if (event.key === "Enter" && event.target === event.currentTarget) event.currentTarget.click();
};

/** Lets a row or a cell with a click of its own be reached and pressed by key. */
export const clickable = <Props extends { onClick?: PartClick<Props> }>(props: Props) => {
  const { onClick } = props;
  if (!onClick) return {};
  return {
    onClick: (event: MouseEvent<HTMLElement>) => onClick(event, props),
    onKeyDown: clickOnEnter,
    tabIndex: 0,
  };
};
