import type { ComponentProps, ReactNode } from "react";
import { Button } from "@/components/ro-ru/button";
import { Popover } from "@/components/ro-ru/popover";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { styles } from "../styles";

interface SuffixMenuProps extends Pick<ComponentProps<typeof Popover>, "content" | "persist"> {
  disabled: boolean;
  /** The present choice. */
  children: ReactNode;
}

/** Stands at the end of an amount's box, and opens the choice of its unit. */
export const SuffixMenu = ({ children, disabled, ...popover }: SuffixMenuProps) => (
  <Popover {...popover}>
    <Button
      className={kitStyleSheet.css(styles.dropDownButton)}
      disabled={disabled}
      icon="buttonChevronDown"
      iconRight
      link
    >
      {children}
    </Button>
  </Popover>
);
