import { cx } from "@emotion/css";
import type { ReactNode } from "react";
import { Icon, type IconName } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const iconNames = {
  crop: "fields",
  date: "calendar",
  field: "fields",
  tractors: "equipment",
} as const satisfies Record<string, IconName>;

type Subject = keyof typeof iconNames;

const isSubject = (label: string): label is Subject => label in iconNames;

interface ControlGroupProps {
  /** Picks the icon, and is the id of the control. */
  label: Subject | IconName;
  className?: string;
  children?: ReactNode;
}

const styles = kitStyleSheet.create({
  group: { display: "flex", gap: "0.75rem" },
  /** As high as one line of the controls, whatever stands below that. */
  label: { alignItems: "center", display: "flex", height: "2.5rem" },
  icon: { width: "1.5rem" },
  controls: { flex: 1, minWidth: 0 },
});

/** A form row with an icon for its label. */
export const ControlGroup = ({ label, className, children }: ControlGroupProps) => {
  const { css } = kitStyleSheet;
  const icon = isSubject(label) ? iconNames[label] : label;
  return (
    <div className={cx("control-group icon-label", css(styles.group), className)}>
      <label className={cx("control-label", css(styles.label))} htmlFor={label}>
        <Icon className={cx("control-label-icon", css(styles.icon))} icon={icon} title={label} />
      </label>
      <div className={cx("js-controls controls", css(styles.controls))}>{children}</div>
    </div>
  );
};
