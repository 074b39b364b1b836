import { type KeyboardEvent, type MouseEvent, type ReactNode, useRef, useState } from "react";
import { navStyles } from "@/components/ro-ru/page/navStyles";
import {
  focusTrigger,
  moveByArrows,
  useClosingClick,
  useTriggerRole,
} from "@/components/ro-ru/popover";
import { styleVars, useTransitionPhase } from "@/components/ro-ru/screen";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface DropDownProps {
  /** Opens the panel when clicked. */
  target: ReactNode;
  /** The open panel is so many pixels wide and high. */
  width?: number;
  height: number;
  /** How far the panel reaches beyond the target's right edge. */
  offset?: number;
  children?: ReactNode;
}

const styles = kitStyleSheet.create({
  box: { position: "relative" },
  target: { cursor: "pointer" },
  panel: { top: "2.55rem" },
});

/** Leaves only the followed link as a click that closes the panel, wherever in the link it was. */
const keepOpenUnlessLink = (event: MouseEvent<HTMLElement>) => {
  const { currentTarget: box, target } = event;
  if (!(target instanceof Element) || !box.contains(target)) return;
  const link = target.closest("a");
  if (!link || !box.contains(link)) event.preventDefault();
};

/** A panel that slides open under its target. */
export const DropDown = ({ target, width, height, offset, children }: DropDownProps) => {
  const [isOpen, setOpen] = useState(false);
  const phase = useTransitionPhase(isOpen);
  const trigger = useRef<HTMLDivElement>(null);
  const panel = useRef<HTMLDivElement>(null);
  const role = useTriggerRole(trigger);

  const close = () => setOpen(false);
  useClosingClick(isOpen, close, panel);

  const closeOnEscape = (event: KeyboardEvent) => {
    if (event.key !== "Escape" || !isOpen) return;
    focusTrigger(trigger.current);
    close();
  };

  const panelStyle = {
    ...styleVars.userMenuDefaultStyle,
    height: phase === "entered" ? height : 0,
    right: -(offset || 16),
    width: width || 300,
  };
  const boxBehaviour = {
    onClick: keepOpenUnlessLink,
    onKeyDown: (event: KeyboardEvent) => moveByArrows(event, panel.current),
    onKeyUp: closeOnEscape,
  };
  const triggerBehaviour = { ...role, onClick: () => setOpen(true) };

  return (
    <div className={kitStyleSheet.css(styles.box)} {...boxBehaviour}>
      <div ref={trigger} className={kitStyleSheet.css(styles.target)} {...triggerBehaviour}>
        {target}
      </div>
      {phase !== "exited" && (
        <div
          ref={panel}
          className={kitStyleSheet.css(navStyles.menuContainerOuter, styles.panel)}
          style={panelStyle}
        >
          <div className={kitStyleSheet.css(navStyles.menuContainer)}>{children}</div>
        </div>
      )}
    </div>
  );
};
