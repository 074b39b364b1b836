/*
 * Lets the user choose a unit for one product, with a line above the options telling how that
 * product is measured. The product is looked up by its id, and its unit type picks one of the menu
 * lists prepared when the module loads. The units themselves come from the caller and are held
 * still while the menu is open.
 */
import { useState } from "react";
import { components, type GroupBase, type MenuListProps } from "react-select";
import { useProductById } from "@/collection/graphql/products";
import type { UnitOfMeasure } from "@/collection/graphql/units";
import { checkedOptionStyle } from "@/components/chooser";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { getUnitType } from "./getUnitType";
import { PlainSelect } from "./PlainSelect";

type UnitOption = Pick<UnitOfMeasure, "abbr" | "name" | "value">;

interface ProductUnitChooserProps {
  hasError?: boolean;
  onChange: (unit: string) => void;
  onMenuClose?: () => void;
  options: readonly UnitOption[];
  productId?: number | null;
  value?: string | null;
}

const styles = kitStyleSheet.create({
  title: {
    fontSize: Typography.sizes.sm,
    margin: 0,
    padding: Spacing.xsmall,
    textAlign: "center",
  },
  abbreviation: { fontSize: Typography.sizes.sm, marginLeft: Spacing.xxsmall },
});

const { css } = kitStyleSheet;

/**
 * The unit types that get a title, with the word it uses; any other type gets a list without one.
 */
const kinds = new Map([
  ["COUNT", "count"],
  ["VOLUME", "volume"],
  ["WEIGHT", "weight"],
]);

/**
 * Runs once for each unit type, outside of drawing, so every list keeps its identity.
 */
const createMenuList = (unitType: string) => {
  const kind = kinds.get(unitType);
  return ({ children, ...props }: MenuListProps<UnitOption, false, GroupBase<UnitOption>>) => (
    <components.MenuList {...props}>
      {kind && <p className={css(styles.title)}>This input is measured in units of {kind}.</p>}
      {children}
    </components.MenuList>
  );
};

// A new component on each drawing would lose its place in the list.
const menuLists = new Map(
  [...kinds.keys(), ""].map((unitType) => [unitType, createMenuList(unitType)]),
);

/**
 * The closed select shows the short form, the menu both: a unit named "Gallon" with the
 * abbreviation "gal" reads "gal" when chosen and "Gallon gal" in the list. Without an abbreviation
 * the closed select falls back to the name.
 */
const drawOption = ({ abbr, name }: UnitOption, { context }: { context: string }) =>
  context === "value" ? (
    abbr || name
  ) : (
    <>
      {name} <span className={css(styles.abbreviation)}>{abbr}</span>
    </>
  );

/** The units in which a product is measured. */
export const ProductUnitChooser = ({
  onMenuClose,
  options,
  productId,
  ...props
}: ProductUnitChooserProps) => {
  // While there is no product, the select is disabled.
  const { product } = useProductById(productId);
  // An open menu keeps its order, or another unit would come under the finger.
  const [offered, setOffered] = useState<readonly UnitOption[]>();
  // The commodity's unit type wins over the product's own: with "COUNT" there and "WEIGHT" on the
  // product, the title speaks of count.
  const MenuList = menuLists.get(getUnitType(product)) ?? menuLists.get("");
  return (
    <PlainSelect
      aria-label="Unit"
      {...props}
      components={{ MenuList }}
      formatOptionLabel={drawOption}
      getOptionLabel={({ name }) => name}
      isDisabled={!product}
      onMenuClose={() => {
        // Lets go of the held options, so the next drawing shows the caller's current ones.
        setOffered(undefined);
        onMenuClose?.();
      }}
      onMenuOpen={() => setOffered(options)}
      options={offered ?? options}
      optionStyle={checkedOptionStyle}
    />
  );
};
