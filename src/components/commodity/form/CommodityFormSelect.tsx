/*
 * Binds a plain string value to the chooser, which works with whole option objects. The value is
 * looked up among the options for display, and the chosen option is handed back whole.
 */
import type { Props } from "react-select";
import { Chooser } from "@/components/ro-ru/picker";
import type { GenericOption } from "./useCommoditiesUnitsOptions";

export interface CommodityFormSelectProps
  extends Pick<Props<GenericOption, false>, "isDisabled" | "name" | "onBlur"> {
  options: GenericOption[];
  placeholder: string;
  /**
   * A value that none of the options has is shown as no choice.
   */
  value?: string | null;
  /**
   * Not called when the chooser reports no option.
   */
  onChange: (option: GenericOption) => void;
}

/** Chooses one of the options by its value. */
export const CommodityFormSelect = ({
  onChange,
  options,
  value,
  ...props
}: CommodityFormSelectProps) => (
  <Chooser
    {...props}
    onChange={(option) => option && onChange(option)}
    options={options}
    value={options.find((option) => option.value === value) ?? null}
  />
);
