import { type ReactNode, useRef, useState } from "react";
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { Icon, type IconName } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { narrow } from "@/components/ro-ru/styles/mediaQueries";
import { Card } from "@/components/ui/card";
import { useViewType } from "@/hooks";
import { useOutsideClick } from "../useOutsideClick";

interface FlatDropdownProps {
  id?: string;
  icon?: IconName;
  text: ReactNode;
  /** A second control shares the row. */
  hasMultiControl?: boolean;
  children?: ReactNode;
}

const styles = kitStyleSheet.create({
  box: { display: "inline-block", maxWidth: "100%", position: "relative" },
  // On narrow screens the second control stands at the right edge, and so does its menu.
  shared: { [narrow]: { "&:not(:first-child) > :last-child": { left: "auto", right: 0 } } },
  text: { alignItems: "center", display: "flex", gap: Spacing.small },
  chevron: { width: "1rem" },
  menu: { left: 0, minWidth: "16rem", position: "absolute", top: "100%", zIndex: 1 },
});

/** A white button that opens a card of options below it. */
export const FlatDropdown = ({
  id,
  icon,
  text,
  hasMultiControl = false,
  children,
}: FlatDropdownProps) => {
  const [isOpen, setOpen] = useState(false);
  const box = useRef<HTMLDivElement>(null);
  useOutsideClick([box], () => setOpen(false));
  const { css } = kitStyleSheet;

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the controls inside take the keys
    // biome-ignore lint/a11y/useKeyWithClickEvents: a key's click comes here too
    <div
      ref={box}
      className={css(styles.box, hasMultiControl && styles.shared)}
      onClick={() => setOpen(!isOpen)}
    >
      <Button
        id={id}
        aria-expanded={isOpen}
        color="white"
        icon={icon}
        onBlur={({ relatedTarget }) => {
          // Another control has taken the focus, by key or by mouse.
          if (relatedTarget && !box.current?.contains(relatedTarget)) setOpen(false);
        }}
        size={useViewType() === "mobile" ? "mn" : "lg"}
      >
        <span className={css(styles.text)}>
          {text}
          <Icon className={css(styles.chevron)} icon="chevronDown" />
        </span>
      </Button>
      {isOpen && (
        <div className={css(styles.menu)}>
          <Card className="border-caret-white caret-middle">{children}</Card>
        </div>
      )}
    </div>
  );
};
