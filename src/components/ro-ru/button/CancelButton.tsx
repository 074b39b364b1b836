import { cx } from "@emotion/css";
import { UIColors } from "@/components/ro-ru/colors";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { Button, type ButtonProps } from "./Button";

// It may stand on a map.
const { ground } = kitStyleSheet.create({ ground: { backgroundColor: UIColors.white } });

type CancelButtonProps = Omit<ButtonProps, "color" | "hollow" | "link" | "type">;

/** Gives up a form or a question. It looks the same in all of them. */
export const CancelButton = ({ children = "Cancel", className, ...props }: CancelButtonProps) => (
  <Button {...props} className={cx(kitStyleSheet.css(ground), className)} color="primary" hollow>
    {children}
  </Button>
);
