/*
 * A "Sort" pill that is solid while a sort is active and hollow otherwise, also when sortIsActive
 * is left out.
 */
import type { ButtonProps } from "./Button";
import { PillButton } from "./PillButton";

interface SortButtonProps extends Pick<ButtonProps, "onClick"> {
  sortIsActive?: boolean;
}

/** Opens the sort choices of a list. */
export const SortButton = ({ onClick, sortIsActive }: SortButtonProps) => (
  <PillButton hollow={!sortIsActive} icon="doubleArrows" onClick={onClick}>
    Sort
  </PillButton>
);
