/*
 * Offers the negative and the positive sign as two buttons and marks the current one. It holds no
 * state: a click only hands the sign to the owner, which has to close the list by no longer
 * drawing it.
 */
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { BasisInputDropdownItem } from "./BasisInputDropdownItem";
import { NEG, POS, type Sign } from "./signs";

interface BasisInputDropdownProps {
  sign: Sign;
  /**
   * Also called for the sign that is already chosen.
   */
  onChoose: (sign: Sign) => void;
}

/**
 * Placed against the nearest positioned ancestor, which in BasisInput is the field, so the list
 * starts 2px under it and is as wide, but at least 15rem.
 */
const { list } = kitStyleSheet.create({
  list: {
    position: "absolute",
    top: "calc(100% + 2px)",
    left: 0,
    zIndex: 2,
    width: "100%",
    minWidth: "15rem",
    backgroundColor: UIColors.white,
    border: Borders.regular,
    borderRadius: BorderRadius.medium,
    boxShadow: `0 4px 12px ${UIColors.shadowTwo}`,
  },
});

/** The list of signs. It floats over what stands below the field. */
export const BasisInputDropdown = ({ onChoose, sign }: BasisInputDropdownProps) => (
  <div className={kitStyleSheet.css(list)}>
    <BasisInputDropdownItem
      icon="circleRemove"
      isChosen={sign === NEG}
      onClick={() => onChoose(NEG)}
      text="Basis is almost always negative"
      title="Negative basis"
    />
    <BasisInputDropdownItem
      icon="circleAdd"
      isChosen={sign === POS}
      onClick={() => onChoose(POS)}
      text="Basis is rarely positive"
      title="Positive basis"
    />
  </div>
);
