import type { CSSObjectWithLabel } from "react-select";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { Mixins, Typography } from "@/components/ro-ru/constants";

const label = { backgroundColor: UIColors.blue, borderRadius: 0, color: UIColors.white };

type Base = CSSObjectWithLabel;

/** The kit's look of a searchable select, a function for each of its parts. */
export const chooserStyles = {
  control: (base: Base, { isDisabled }: { isDisabled: boolean }): Base => ({
    ...base,
    ...(isDisabled && { backgroundColor: GreyColors.smoke96 }),
    // A phone zooms into a field with smaller text as soon as it has the focus.
    "@media (max-width: 30em)": { fontSize: Typography.sizes.lg },
  }),
  // Above a form's buttons that stay at the foot of the window.
  menu: (base: Base): Base => ({ ...base, zIndex: 2 }),
  menuList: (base: Base): Base => ({ ...base, boxShadow: "0px 10px 10px 0px rgba(0, 0, 0, 0.25)" }),
  multiValue: (base: Base): Base => ({ ...base, border: `1px solid ${UIColors.blue}` }),
  multiValueLabel: (base: Base): Base => ({ ...base, ...label }),
  multiValueRemove: (base: Base): Base => ({
    ...base,
    ...label,
    border: `1px solid ${UIColors.blue}`,
    cursor: "pointer",
  }),
  placeholder: (base: Base): Base => ({ ...base, ...Mixins.cutOff, color: UIColors.quiet }),
  valueContainer: (base: Base, { isMulti }: { isMulti: boolean }): Base => ({
    ...base,
    // The text begins where it does in the inputs around it.
    paddingLeft: 14,
    // A hundred chosen fields leave the rest of the form in sight.
    ...(isMulti && { maxHeight: "12rem", overflowY: "auto" }),
  }),
};

interface ControlState {
  isDisabled: boolean;
  selectProps: { hasError?: boolean };
}

/** Adds the frame of a wrong value to a control's look, the screen's own as well. */
export const withErrorFrame =
  <State extends ControlState>(look: (base: Base, state: State) => Base) =>
  (base: Base, state: State): Base => ({
    ...look(base, state),
    ...(state.selectProps.hasError && {
      border: `2px solid ${UIColors.danger}`,
      ":hover": { borderColor: UIColors.danger },
    }),
  });
