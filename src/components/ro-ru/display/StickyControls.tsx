import { cx } from "@emotion/css";
import {
  type CSSProperties,
  type ReactNode,
  type RefObject,
  useLayoutEffect,
  useRef,
  useState,
} from "react";
import { UIColors } from "@/components/ro-ru/colors";
import { Mixins, Spacing, Variables } from "@/components/ro-ru/constants";
import { styleVars } from "@/components/ro-ru/screen/styleVars";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { narrow } from "@/components/ro-ru/styles/mediaQueries";
import { useViewType } from "@/hooks/useViewType";

/** Covered by the menu at the bottom of a phone. */
const phoneMenuHeight = Number.parseFloat(styleVars.header_height) * Variables.baseRem;

/** Whether an element's place reaches below the visible part of the window, and its height. */
const useStickiness = (holder: RefObject<HTMLElement | null>) => {
  const coveredHeight = useViewType() === "mobile" ? phoneMenuHeight : 0;
  const [measured, setMeasured] = useState({ isStuck: false, height: 0 });

  useLayoutEffect(() => {
    const measure = () => {
      if (!holder.current) return;
      const { bottom, height } = holder.current.getBoundingClientRect();
      const isStuck = bottom > window.innerHeight - coveredHeight;
      setMeasured((last) =>
        last.isStuck === isStuck && last.height === height ? last : { isStuck, height },
      );
    };

    measure();
    window.addEventListener("scroll", measure, { passive: true });
    window.addEventListener("resize", measure);
    // A form grows when its data come, and with what is typed.
    const observer = "ResizeObserver" in window ? new ResizeObserver(measure) : undefined;
    if (holder.current?.parentElement) observer?.observe(holder.current.parentElement);
    return () => {
      observer?.disconnect();
      window.removeEventListener("scroll", measure);
      window.removeEventListener("resize", measure);
    };
  }, [holder, coveredHeight]);

  return measured;
};

interface StickyControlsProps {
  children?: ReactNode;
  className?: string;
  /** Class names of the box around the children. */
  contentClass?: string;
  style?: CSSProperties;
  /** Laid over `style` while the bar is stuck. */
  stickyStyle?: CSSProperties;
}

const styles = kitStyleSheet.create({
  holder: Mixins.clearfix,
  bar: { ...Mixins.clearfix, padding: `${Spacing.regular} 0` },
  stuckBar: {
    backgroundColor: UIColors.white,
    borderTop: `1px solid ${UIColors.lightest}`,
    bottom: 0,
    boxShadow: `0 -2px 2px 0 ${UIColors.shadowOne}`,
    left: styleVars.mainMenuWidth_desktop,
    position: "fixed",
    right: 0,
    // Beside the side menu, or above the phone's menu.
    [narrow]: { bottom: styleVars.header_height, left: 0 },
  },
  content: { margin: "0 auto", maxWidth: "800px", width: "100%" },
  stuckContent: { [narrow]: { padding: `0 ${Spacing.regular}` } },
});

/** A bar of actions that stays at the bottom of the window while its own place lies below it. */
export const StickyControls = ({
  children,
  className,
  contentClass,
  style,
  stickyStyle,
}: StickyControlsProps) => {
  const holder = useRef<HTMLDivElement>(null);
  const { isStuck, height } = useStickiness(holder);
  const { bar, stuckBar, content, stuckContent } = styles;

  return (
    <div
      ref={holder}
      className={cx(kitStyleSheet.css(styles.holder), className)}
      style={{ minHeight: isStuck ? height : undefined }}
    >
      <div
        className={cx("sticky-control-bar", kitStyleSheet.css(bar, isStuck && stuckBar))}
        style={isStuck ? { ...style, ...stickyStyle } : style}
      >
        <div className={cx(kitStyleSheet.css(content, isStuck && stuckContent), contentClass)}>
          {children}
        </div>
      </div>
    </div>
  );
};
