import type { CSSObjectWithLabel } from "react-select";
import { UIColors } from "@/components/ro-ru/colors";
import { useFormGroupContext } from "@/components/ro-ru/form";
import { chooserStyles } from "@/components/ro-ru/picker";

const errorBorder = {
  border: `2px solid ${UIColors.danger}`,
  ":hover": { borderColor: UIColors.danger },
};

/** A select's border, which shows the error of the form row as other inputs do. */
export const useBorderedStyles = () => {
  const { hasError } = useFormGroupContext();
  return {
    control: (base: CSSObjectWithLabel, state: { isDisabled: boolean }): CSSObjectWithLabel => ({
      ...chooserStyles.control(base, state),
      ...(hasError && errorBorder),
    }),
  };
};
