/*
 * Draws a row of buttons for the positions from 0 to `count` - 1 and hands a clicked one to its
 * owner. It holds no state: the marked dot follows from `position`.
 */
import { range } from "lodash-es";
import type { MouseEvent } from "react";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { carouselStyles } from "./carouselStyles";

interface CarouselDotsProps {
  /**
   * Positions, not slides: 5 slides with 2 visible have 4.
   */
  count: number;
  onClick: (position: number) => void;
  position: number;
}

/** A dot for each position of a strip. */
export const CarouselDots = ({ count, onClick, position }: CarouselDotsProps) => {
  const { css } = kitStyleSheet;
  const jump = (event: MouseEvent, target: number) => {
    event.preventDefault();
    // Passes on the number alone, as the strip's function reads a second argument as the scroll
    // behavior.
    onClick(target);
  };
  return (
    <div className={css(carouselStyles.dots)}>
      {range(count).map((target) => (
        <button
          key={target}
          aria-current={target === position}
          aria-label={`Position ${target + 1}`}
          className={css(carouselStyles.dotButton)}
          onClick={(event) => jump(event, target)}
          type="button"
        >
          <span
            className={css(carouselStyles.dot, target === position && carouselStyles.currentDot)}
          />
        </button>
      ))}
    </div>
  );
};
