/*
 * Lays out slides in a horizontally scrolling list and takes one position, that of the first slide
 * in view, from `useStrip`. The arrows, the dots and scrolling by hand change that position, and
 * the disabled arrows and the marked dot are drawn from it. Slides get their width and proportions
 * through context, so they needn't be direct children.
 */
import { cx } from "@emotion/css";
import { Children, type MouseEvent, type ReactNode, useMemo } from "react";
import { Icon } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { CarouselDots } from "./CarouselDots";
import { carouselStyles } from "./carouselStyles";
import { SlideSizeContext } from "./slideSizeContext";
import { useStrip } from "./useStrip";

type Direction = "back" | "next";

interface CarouselProps {
  children?: ReactNode;
  className?: string;
  /** The position of the first slide shown. */
  currentSlide?: number;
  /** With the height, the proportions of a slide. */
  naturalSlideWidth?: number;
  naturalSlideHeight?: number;
  /**
   * Called for the two arrows, after the move has been asked for; dots and scrolling by hand don't
   * call it.
   */
  onScrollClick?: (direction: Direction) => void;
  totalSlides: number;
  visibleSlides?: number;
  withDots?: boolean;
}

/** A strip of slides, moved by its buttons, its dots or by hand. */
export const Carousel = ({
  children,
  className,
  currentSlide = 0,
  naturalSlideWidth,
  naturalSlideHeight,
  onScrollClick,
  totalSlides,
  visibleSlides,
  withDots = false,
}: CarouselProps) => {
  // Zero counts as not given, which keeps the divisions by this number finite here and in the
  // hook.
  const visible = visibleSlides || 1;
  // At the highest position the last slide stands at the strip's end: 5 slides with 2 visible give
  // 3. With fewer slides than places it is 0.
  const last = Math.max(0, totalSlides - visible);
  const { moveTo, position, strip } = useStrip(currentSlide, visible, last);
  const aspectRatio = `${naturalSlideWidth || 100} / ${naturalSlideHeight || 125}`;
  // Kept while its parts are equal, since a new object would redraw each slide that reads the
  // context. Two visible slides give `50%`.
  const size = useMemo(() => ({ aspectRatio, width: `${100 / visible}%` }), [aspectRatio, visible]);
  const hasSteps = Children.toArray(children).length > 1;

  const step = (event: MouseEvent, direction: Direction) => {
    event.preventDefault();
    moveTo(position + (direction === "next" ? 1 : -1));
    onScrollClick?.(direction);
  };

  const { css } = kitStyleSheet;
  const button = css(carouselStyles.step);
  return (
    <div className={cx(css(carouselStyles.carousel), !withDots && "no-dots", className)}>
      {hasSteps && (
        <button
          aria-label="Back"
          className={button}
          disabled={position <= 0}
          onClick={(event) => step(event, "back")}
          type="button"
        >
          <Icon icon="chevronLeft" />
        </button>
      )}
      <SlideSizeContext value={size}>
        <ul className={css(carouselStyles.strip)} {...strip}>
          {children}
        </ul>
      </SlideSizeContext>
      {hasSteps && (
        <button
          aria-label="Next"
          className={button}
          disabled={position >= last}
          onClick={(event) => step(event, "next")}
          type="button"
        >
          <Icon icon="chevronRight" />
        </button>
      )}
      {hasSteps && withDots && (
        <CarouselDots count={last + 1} onClick={moveTo} position={position} />
      )}
    </div>
  );
};
