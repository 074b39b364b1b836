/*
 * Shows a searchable chooser whose options are split into categories, with buttons inside the menu
 * to switch between them. The category on display is not stored but derived at each render from
 * what the user turned to, the chosen value and the search. React-select renders the replaced menu
 * list itself, so `CategoryList` gets its state through a context instead of props. Whether the
 * menu is open is also kept here, which lets the add button and the arrow keys work with it.
 */
import { upperFirst } from "lodash-es";
import { createContext, type KeyboardEvent, useContext, useState } from "react";
import type { MenuListProps } from "react-select";
import type { Reading } from "@/collection/graphql/useReading";
import { CheckedOption, checkedOptionStyle, getRetryProps } from "@/components/chooser";
import { Button } from "@/components/ro-ru/button";
import { UIColors } from "@/components/ro-ru/colors";
import { Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { Chooser, components } from "@/components/ro-ru/picker";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { type CategorizedOptions, type Category, categories, type NodeOption } from "./nodeOptions";

interface CategorizedChooserProps {
  /**
   * A category without a list is not offered, while one with an empty list still gets its button.
   */
  categorizedOptions: CategorizedOptions;
  isDisabled?: boolean;
  /** Says for which category something can be added. */
  canAdd: (category: Category) => boolean;
  onAddNewItem: (category: Category) => void;
  onChange: (option: NodeOption) => void;
  placeholder: string;
  /** How it stands with what is offered. */
  reading?: Pick<Reading<unknown>, "hasFailed" | "readAgain">;
  /** A node. */
  value?: number | null;
}

interface CategoryMenuState {
  active: Category;
  offered: readonly Category[];
  /**
   * Absent when nothing can be added to the active category, which hides the button.
   */
  onAdd?: () => void;
  onShow: (category: Category) => void;
}

const styles = kitStyleSheet.create({
  categories: {
    backgroundColor: UIColors.white,
    borderBottom: Borders.light,
    display: "flex",
    gap: Spacing.regular,
    padding: Spacing.xsmall,
    position: "sticky",
    top: 0,
  },
  add: {
    backgroundColor: UIColors.white,
    bottom: 0,
    padding: Spacing.xsmall,
    position: "sticky",
  },
  description: {
    display: "block",
    fontSize: Typography.sizes.sm,
    fontWeight: Typography.weights.light,
    opacity: 0.75,
  },
});

/**
 * Without a provider the value is null, and the list shows its options with no buttons around
 * them.
 */
const CategoryMenuContext = createContext<CategoryMenuState | null>(null);

/**
 * The list of one category, between the buttons of all categories and the one that adds to it. They
 * stand in what scrolls: a touch beside that closes the menu.
 */
const CategoryList = (props: MenuListProps<NodeOption, false>) => {
  const menu = useContext(CategoryMenuContext);
  const { css } = kitStyleSheet;
  return (
    <components.MenuList {...props}>
      <div className={css(styles.categories)}>
        {menu?.offered.map((category) => (
          <Button
            key={category}
            aria-pressed={category === menu.active}
            color="primary"
            link={category !== menu.active}
            onClick={() => menu.onShow(category)}
            size="rg"
          >
            {upperFirst(category)}
          </Button>
        ))}
      </div>
      {props.children}
      {menu?.onAdd && (
        <div className={css(styles.add)}>
          <Button color="primary" display="block" hollow onClick={menu.onAdd}>
            Add New
          </Button>
        </div>
      )}
    </components.MenuList>
  );
};

const listStyles = {
  option: checkedOptionStyle,
  // Without the padding the sticky rows sit flush with the edges of the list, so options don't
  // show past them while scrolling.
  menuList: (base: object) => ({ ...base, padding: 0 }),
};

/**
 * Ignores case and outer blanks, so " ELEV" finds "North elevator", and an empty text matches
 * everything. The filter and the search across categories share it, so a category found by the
 * search has something to list.
 */
const matchesText = ({ name }: NodeOption, text: string) =>
  name.toLowerCase().includes(text.trim().toLowerCase());

/** Chooses where a load comes from or goes to. */
export const CategorizedChooser = ({
  categorizedOptions,
  canAdd,
  isDisabled,
  onAddNewItem,
  onChange,
  placeholder,
  reading,
  value,
}: CategorizedChooserProps) => {
  const [isOpen, setOpen] = useState(false);
  /** What the user has turned to while the list is open. */
  const [shown, setShown] = useState<Category>();
  /** The search, until the user turns to a category by himself. */
  const [search, setSearch] = useState("");
  const offered = categories.filter((category) => categorizedOptions[category]);
  const findChosen = (category: Category) =>
    categorizedOptions[category]?.find((option) => option.value === value);
  // The first offered category that holds the value wins. Without a match the chooser shows its
  // placeholder.
  const chosenIn = offered.find(findChosen);
  const hasMatch = (category: Category) =>
    categorizedOptions[category]?.some((option) => matchesText(option, search)) ?? false;
  const turnedTo = shown ?? chosenIn ?? "storage";
  // A search without a hit in the current category moves to the first offered one that has a hit.
  // If storage holds just "Bin 1" and another category "Miller", typing "mil" shows the latter. As
  // `shown` stays as it was, deleting the text leads back to storage. Without a hit anywhere the
  // category stays.
  const found = search && !hasMatch(turnedTo) ? offered.find(hasMatch) : undefined;
  const active = found ?? turnedTo;

  // Forgetting the search keeps it from overruling the category just picked. The next keystroke
  // sets it anew.
  const show = (category: Category) => {
    setShown(category);
    setSearch("");
  };
  // Forgets the category turned to, so the next opening starts from the one with the chosen value.
  const close = () => {
    setOpen(false);
    setShown(undefined);
  };
  // `active` belongs to the current render, so closing first doesn't change which category is
  // passed on.
  const add = () => {
    close();
    onAddNewItem(active);
  };

  /** The text field keeps the focus, so keys don't reach the buttons. */
  const turnByKey = ({ key, target }: KeyboardEvent) => {
    // With text in the field the arrow keys move the cursor, so they turn categories while it is
    // empty.
    const isTyping = target instanceof HTMLInputElement && target.value !== "";
    const step = { ArrowLeft: -1, ArrowRight: 1 }[key];
    // Other keys have no step, and beyond either end there is no category, so nothing happens:
    // left from index 0 looks at index -1 and finds `undefined`.
    const next = step && offered[offered.indexOf(active) + step];
    if (isOpen && !isTyping && next) show(next);
  };

  // The retry props are spread last and would replace the handler that opens the menu. Their own
  // `onMenuOpen` is therefore taken out and called from that handler.
  const { onMenuOpen: readAgain, ...retryProps } = getRetryProps(reading);
  const menu = { active, offered, onAdd: canAdd(active) ? add : undefined, onShow: show };
  return (
    <CategoryMenuContext value={menu}>
      <Chooser
        components={{ MenuList: CategoryList, Option: CheckedOption }}
        filterOption={({ data }, text) => matchesText(data, text)}
        formatOptionLabel={({ name, description }, { context }) => (
          <>
            {upperFirst(name)}
            {description && context === "menu" && (
              <span className={kitStyleSheet.css(styles.description)}>{description}</span>
            )}
          </>
        )}
        getOptionLabel={({ name }) => name}
        getOptionValue={(option) => String(option.value)}
        isDisabled={isDisabled}
        menuIsOpen={isOpen}
        onChange={(option) => option && onChange(option)}
        onInputChange={setSearch}
        onKeyDown={turnByKey}
        onMenuClose={close}
        onMenuOpen={() => {
          setOpen(true);
          readAgain?.();
        }}
        options={categorizedOptions[active]}
        placeholder={placeholder}
        styles={listStyles}
        value={(chosenIn && findChosen(chosenIn)) ?? null}
        {...retryProps}
      />
    </CategoryMenuContext>
  );
};
