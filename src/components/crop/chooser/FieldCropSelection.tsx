import { sortBy } from "lodash-es";
import type { PointerEvent, SyntheticEvent } from "react";
import type { ChooserFieldCropFragment } from "@/collection/graphql/generated";
import { chooserStyles } from "@/components/chooser";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { Icon } from "@/components/ro-ru/icon";
import { Chooser } from "@/components/ro-ru/picker";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import type { MenuControl } from "./useMenuControl";

interface FieldCropSelectionProps {
  hasFailed: boolean;
  isLoading: boolean;
  menuControl: MenuControl;
  onChange: (crops: readonly ChooserFieldCropFragment[]) => void;
  onMenuOpen: () => void;
  value: readonly ChooserFieldCropFragment[];
}

const styles = kitStyleSheet.create({
  control: { position: "relative" },
  glyph: { width: 20 },
  mapButton: {
    alignItems: "center",
    background: UIColors.white,
    border: "none",
    bottom: 2,
    cursor: "pointer",
    display: "flex",
    padding: `0 ${Spacing.small}`,
    position: "absolute",
    right: 2,
    top: 2,
  },
});

const { css } = kitStyleSheet;

const keepEvent = (event: SyntheticEvent) => event.stopPropagation();

const describe = ({ commodity, cropYear, field }: ChooserFieldCropFragment) =>
  `${field.name} · ${cropYear} ${commodity.name}`;

/** The chosen crops. A press opens the menu below them, or the map. */
export const FieldCropSelection = ({
  hasFailed,
  isLoading,
  menuControl,
  onChange,
  onMenuOpen,
  value,
}: FieldCropSelectionProps) => {
  const openMenu = () => {
    menuControl.showMenu();
    onMenuOpen();
  };
  const openByPress = ({ button, target }: PointerEvent<HTMLElement>) => {
    // A chip keeps its own clicks.
    const isChip = target instanceof Element && target.closest(".chosen-crop__multi-value");
    if (button === 0 && !isChip) openMenu();
  };
  const getPlaceholder = () => {
    if (hasFailed) return "Your crops could not be loaded";
    return isLoading ? "Loading crops..." : "Select field crops";
  };
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the select inside takes the focus and the keys
    <div
      ref={menuControl.references.control}
      className={css(styles.control)}
      // The select keeps a finger's press from becoming a click.
      onPointerUp={openByPress}
      onKeyDown={({ ctrlKey, key, metaKey }) => {
        // What is typed goes on into the menu's search.
        const isTyped = key.length === 1 && !ctrlKey && !metaKey;
        if (isTyped || ["ArrowDown", "Enter"].includes(key)) openMenu();
      }}
    >
      <Chooser
        aria-label="Field crops"
        classNamePrefix="chosen-crop"
        getOptionLabel={describe}
        getOptionValue={({ id }) => String(id)}
        isClearable={false}
        isMulti
        isSearchable={false}
        menuIsOpen={false}
        onChange={onChange}
        placeholder={getPlaceholder()}
        styles={{
          ...chooserStyles,
          // Leaves room for the button of the map.
          indicatorsContainer: (base) => ({ ...base, marginRight: 46 }),
          // Leaves room for the unseen text field, which would take a line of its own.
          multiValue: (base) => ({
            ...chooserStyles.multiValue(base),
            maxWidth: "calc(100% - 8px)",
          }),
        }}
        value={sortBy(value, [({ field }) => field.name, ({ commodity }) => commodity.name])}
      />
      <button
        type="button"
        aria-label="Choose on the map"
        className={css(styles.mapButton)}
        onClick={menuControl.showMap}
        onKeyDown={keepEvent}
        onPointerUp={keepEvent}
      >
        <Icon icon="searchMap" className={css(styles.glyph)} />
      </button>
    </div>
  );
};
