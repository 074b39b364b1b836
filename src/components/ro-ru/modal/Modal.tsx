import { cx } from "@emotion/css";
import { type ReactNode, useId, useMemo, useState } from "react";
import { createPortal } from "react-dom";
import { withOwnClicks } from "@/components/ro-ru/clickable";
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Mixins } from "@/components/ro-ru/constants";
import { JointFailuresContext } from "@/components/ro-ru/feedback/useJointFailure";
import { FormDemand } from "@/components/ro-ru/form";
import { kitStyleSheet, type StyleRule } from "@/components/ro-ru/styles/kitStyleSheet";
import { ModalPlacement } from "./ModalPlacement";
import { modalContext } from "./modalContext";
import { modalTitleIdContext } from "./modalTitleIdContext";

const styles = kitStyleSheet.create({
  wrapper: {
    position: "fixed",
    inset: 0,
    zIndex: 4000,
    display: "flex",
    flexDirection: "column",
    alignItems: "center",
    justifyContent: "flex-start",
    overflow: "auto",
    overscrollBehavior: "contain",
    backfaceVisibility: "hidden",
  },
  final: { zIndex: 4001 },
  hidden: { display: "none", zIndex: -10000 },
  background: { position: "fixed", inset: 0, backgroundColor: UIColors.overlay },
  window: {
    position: "relative",
    zIndex: 6000,
    display: "block",
    flexShrink: 0,
    boxSizing: "border-box",
    maxWidth: "100%",
    margin: "4em 0",
    overflow: "visible",
    overflowWrap: "break-word",
    color: UIColors.regular,
    backgroundColor: UIColors.white,
    borderRadius: BorderRadius.small,
    boxShadow: `0 4px 10px ${UIColors.shadowTwo}`,
    outline: "none",
    "@media (max-width: 34.285rem)": { margin: 0 },
  },
  content: { height: "auto" },
});

const backgroundImageStyle = (image: string): StyleRule => ({
  backgroundColor: "transparent",
  backgroundImage: `url(${JSON.stringify(image)})`,
  backgroundSize: "cover",
});

type ModalProps = {
  children: ReactNode;
  /** Counts pixels; never wider than the screen. */
  width?: number;
  className?: string;
  contentClassName?: string;
  style?: StyleRule;
  id?: string;
  /** Hides the modal and lets the page scroll, while the content keeps its state. */
  hideModal?: boolean;
  /** Stays above all others, also those that open later: the page is over. */
  isFinal?: boolean;
  /** Covers the page in place of the dimming colour. */
  backgroundImage?: string;
  /** Read aloud as the modal's name where it has no `ModalTitle`. */
  "aria-label"?: string;
};

/** A window over the page. It shows while it is drawn: closing it is the caller's. */
export const Modal = ({
  children,
  width = 500,
  className,
  contentClassName,
  style,
  id,
  hideModal = false,
  isFinal = false,
  backgroundImage,
  "aria-label": label,
}: ModalProps) => {
  const [holder] = useState(() => document.createElement("div"));
  const [container, setContainer] = useState<HTMLElement | null>(null);
  const context = useMemo(() => ({ container }), [container]);
  const titleId = useId();
  const { css } = kitStyleSheet;

  return createPortal(
    <modalContext.Provider value={context}>
      <ModalPlacement holder={holder} isHidden={hideModal} />
      <div
        id={id}
        ref={setContainer}
        className={css(styles.wrapper, isFinal && styles.final, hideModal && styles.hidden)}
        {...withOwnClicks}
      >
        <div
          className={css(
            styles.background,
            backgroundImage && backgroundImageStyle(backgroundImage),
          )}
        />
        <div
          role="dialog"
          aria-modal="true"
          aria-label={label}
          aria-labelledby={label ? undefined : titleId}
          tabIndex={-1}
          className={cx(css(styles.window, { width }, Mixins.getOverrideStyles(style)), className)}
        >
          <div className={cx(css(styles.content), contentClassName)}>
            <modalTitleIdContext.Provider value={titleId}>
              {/* The page's joint "Try again" lies behind the window. */}
              <JointFailuresContext value={undefined}>
                <FormDemand>{children}</FormDemand>
              </JointFailuresContext>
            </modalTitleIdContext.Provider>
          </div>
        </div>
      </div>
    </modalContext.Provider>,
    holder,
  );
};
