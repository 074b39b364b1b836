import type { ReactNode, SyntheticEvent } from "react";
import {
  type CSSObjectWithLabel,
  components,
  type GroupBase,
  type MenuListProps,
  type OptionProps,
} from "react-select";
import type {} from "react-select/base";
import type { DetailedProductFragment } from "@/collection/graphql/generated";
import { CheckedOption, MenuListFooter } from "@/components/chooser";
import { Button } from "@/components/ro-ru/button";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { wrapOccurrences } from "@/components/ro-ru/crop-badge";
import { Tab, Tabs } from "@/components/ro-ru/display";
import { CloseX } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import type { ProductTab } from "./useProductData";

declare module "react-select/base" {
  interface Props<Option, IsMulti extends boolean, Group extends GroupBase<Option>> {
    /** What the menu of the product chooser shows and does beside its options. */
    productMenu?: {
      activeTab: ProductTab;
      onClose?: () => void;
      /** Is given to those who may describe another product. */
      onCreateStart?: () => void;
      onTabChange: (tab: ProductTab) => void;
      search: string;
    };
  }
}

const styles = kitStyleSheet.create({
  bar: {
    alignItems: "center",
    display: "flex",
    justifyContent: "space-between",
    padding: `0 ${Spacing.small}`,
  },
  name: { fontWeight: Typography.weights.medium },
  small: { fontSize: Typography.sizes.sm },
  mark: { backgroundColor: "#ffd28a", color: "inherit" },
});

const { css } = kitStyleSheet;

const tabs: { label: string; value: ProductTab }[] = [
  { label: "ALL", value: "ALL" },
  { label: "SEED", value: "SEED" },
  { label: "CHEM", value: "CHEMICAL" },
  { label: "FERT", value: "FERTILIZER" },
];

type Group = GroupBase<DetailedProductFragment>;

const keep = (event: SyntheticEvent) => event.stopPropagation();

/** The select would take Enter for its options, and a touch beside them for one outside. */
const besideOptions = { onKeyDown: keep, onTouchEnd: keep };

/** The products, below a choice of their kind and above the way to describe another one. */
export const TabbedMenuList = ({
  children,
  ...props
}: MenuListProps<DetailedProductFragment, false, Group>) => {
  const menu = props.selectProps.productMenu;
  if (!menu) return null;
  return (
    <>
      <div {...besideOptions} className={css(styles.bar)}>
        <Tabs<ProductTab> onChange={menu.onTabChange} size="md" value={menu.activeTab}>
          {tabs.map(({ label, value }) => (
            <Tab key={value} value={value}>
              {label}
            </Tab>
          ))}
        </Tabs>
        {menu.onClose && <CloseX onClick={menu.onClose} />}
      </div>
      {/* The arrow keys reach the options from the search. */}
      <components.MenuList {...props} innerProps={{ ...props.innerProps, tabIndex: -1 }}>
        {children}
      </components.MenuList>
      {menu.onCreateStart && (
        <div {...besideOptions}>
          <MenuListFooter>
            <Button color="primary" link onClick={menu.onCreateStart}>
              Create a custom input
            </Button>
          </MenuListFooter>
        </div>
      )}
    </>
  );
};

const mark = (text: string): ReactNode => <mark className={css(styles.mark)}>{text}</mark>;

/** A product with what the user is looking for highlighted. */
export const InputOption = (props: OptionProps<DetailedProductFragment, false, Group>) => {
  const product = props.data;
  const search = props.selectProps.productMenu?.search ?? "";
  const highlight = (text: string) => wrapOccurrences(text, search, { wrapper: mark });
  return (
    <CheckedOption {...props}>
      <div>
        <span className={css(styles.name)}>{highlight(product.name)}</span>
        {"commodity" in product && product.commodity && (
          <span className={css(styles.small)}> - {product.commodity.name}</span>
        )}
      </div>
      <div className={css(styles.small)}>{highlight(product.shortDescription ?? "")}</div>
    </CheckedOption>
  );
};

type Base = CSSObjectWithLabel;

export const defaultStyles = {
  groupHeading: (base: Base): Base => ({
    ...base,
    backgroundColor: GreyColors.smoke96,
    color: UIColors.regular,
    padding: Spacing.xsmall,
  }),
  indicatorSeparator: (): Base => ({ display: "none" }) as Base,
  // Its shadow would fall on what stands below the options.
  menuList: (base: Base): Base => base,
  option: (base: Base): Base => ({
    ...base,
    borderBottom: Borders.regular,
    cursor: "pointer",
    overflowWrap: "anywhere",
  }),
};

/** A box like that of a search. */
export const searchStyles = {
  ...defaultStyles,
  control: (base: Base): Base => ({ ...base, borderRadius: 20 }),
  indicatorsContainer: (): Base => ({ display: "none" }) as Base,
};
