/*
 * Shows the searchable menu below the selection box, with tabs, a list and a footer. Options
 * arrive already filtered; they are flattened into one sequence of rows, and each choice goes back
 * through addFieldCrops. Typed text is owned by the parent, while this component counts submitted
 * choices to renew the search box. On a phone the list's height is measured and corrected after
 * each render, because the chips above can push the menu down.
 */
import { startCase } from "lodash-es";
import { type ReactNode, useLayoutEffect, useRef, useState } from "react";
import { useYearFieldCrops } from "@/collection/graphql/fieldCrops";
import { MenuListFooter } from "@/components/chooser";
import { Button } from "@/components/ro-ru/button";
import { UIColors } from "@/components/ro-ru/colors";
import { Borders, Spacing } from "@/components/ro-ru/constants";
import { Tab, Tabs } from "@/components/ro-ru/display";
import { SecondStep } from "@/components/ro-ru/loading";
import { LongList } from "@/components/ro-ru/long-list";
import { Search } from "@/components/ro-ru/picker";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { usePermissions, useViewType } from "@/hooks";
import { CropOption, FieldOption, GroupHeading } from "./optionRows";
import type { OptionType, useFieldCropOptions } from "./useFieldCropOptions";
import type { MenuControl } from "./useMenuControl";

interface FieldCropDropdownMenuProps
  extends Pick<
    ReturnType<typeof useFieldCropOptions>,
    "addFieldCrops" | "findFirstCrops" | "options" | "optionType" | "setOptionType"
  > {
  /** Says why there is nothing to choose. */
  emptyNotice: ReactNode;
  menuControl: MenuControl;
  /** Without a field it is chosen in the crop's own form. */
  onAddCrop: (fieldId?: number) => void;
  search: { placeholder: string; text: string; setText: (text: string) => void };
  singleSelect: boolean;
}

const styles = kitStyleSheet.create({
  menu: {
    backgroundColor: UIColors.white,
    border: Borders.regular,
    boxShadow: "0px 10px 10px 0px rgba(0, 0, 0, 0.25)",
    left: 0,
    position: "absolute",
    right: 0,
    top: "100%",
    zIndex: 2,
  },
  head: { borderBottom: Borders.regular, padding: Spacing.small },
  body: { overflowY: "auto", overscrollBehavior: "contain" },
  empty: { padding: Spacing.large, textAlign: "center" },
});

const { css } = kitStyleSheet;

/** The rest of the dialog stays in sight where the screen is high enough. */
const getBodyHeight = (innerHeight: number, isPhone: boolean) => {
  // Rounds the window height up to the next step, and keeps it as it is above 812. A height of 600
  // becomes 670, which leaves 205 pixels on a desktop and 450 on a phone; 900 stays 900 and leaves
  // 435 on a desktop.
  const height = [570, 670, 812].find((step) => innerHeight <= step) ?? innerHeight;
  return height - (isPhone ? 220 : 465);
};

/** Counts pixels. A phone scrolls it to the top of the screen. */
const LABEL_HEIGHT = 28;
/**
 * Lower limit for the list on a phone. When many chips use up the screen, the list still keeps
 * this height, even if the menu then reaches past the screen's end.
 */
const LEAST_HEIGHT = 105;

/** Keeps "Close" on a phone's screen, however many chosen crops stand above the menu. */
const fitPhone = (menu: HTMLElement | null, body: HTMLElement | null, innerHeight: number) => {
  if (!menu || !body) return;
  // Adds up all that needs room besides the list: the label, the box above the menu (offsetTop)
  // and the menu's own head and footer. Taking the body off makes the sum independent of the limit
  // set earlier, so repeated runs settle on the same value. With offsetTop 90, a menu of 600 and a
  // body of 450, the frame is 268; a window of 600 then leaves 332 instead of 450.
  const frameHeight = LABEL_HEIGHT + menu.offsetTop + menu.offsetHeight - body.offsetHeight;
  const height = Math.min(getBodyHeight(innerHeight, true), innerHeight - frameHeight);
  body.style.maxHeight = `${Math.max(height, LEAST_HEIGHT)}px`;
};

/** A phone's keyboard covers the end of the list. Whoever scrolls doesn't type any more. */
const putKeyboardAway = () => {
  // Only a focused input loses the focus; a focused button keeps it.
  if (document.activeElement instanceof HTMLInputElement) document.activeElement.blur();
};

/**
 * Headings, fields and commodities share this shape, so that the long list can handle them as one
 * sequence.
 */
interface MenuRow {
  key: string;
  content: ReactNode;
}

/** What can be chosen: single crops by field, or all crops of a commodity at once. */
export const FieldCropDropdownMenu = ({
  addFieldCrops,
  emptyNotice,
  findFirstCrops,
  menuControl,
  onAddCrop,
  options,
  optionType,
  search,
  setOptionType,
  singleSelect,
}: FieldCropDropdownMenuProps) => {
  const isPhone = useViewType() === "mobile";
  // Only the height at mounting counts, so later changes of the window don't resize the list.
  const [innerHeight] = useState(window.innerHeight);
  const { getYearCropsForField } = useYearFieldCrops();
  // Serves as the key of the search box. Raising it mounts a new box, which drops whatever the old
  // one still held.
  const [searchCount, setSearchCount] = useState(0);
  const body = useRef<HTMLDivElement>(null);
  // Runs without dependencies on purpose of layout: any render may have added or removed a line of
  // chips. As a layout effect it corrects the height before the browser paints.
  useLayoutEffect(() => {
    if (isPhone) fitPhone(menuControl.references.menu.current, body.current, innerHeight);
  });
  const { text } = search;
  const canAddCrops = usePermissions().canWrite("fields");

  /** Whoever types chooses one field after the other without leaving the search box. */
  const chooseFirst = (typed: string) => {
    // Blank text finds nothing here, so Enter in an empty box doesn't choose the first crop of the
    // list. Without a match the method ends early and the typed text stays for correction.
    const crops = typed.trim() ? findFirstCrops(typed) : [];
    if (!crops.length) return;
    addFieldCrops(...crops);
    search.setText("");
    setSearchCount(searchCount + 1);
  };

  // The prefixes in the keys keep equal ids apart, such as crop 5 and field 5. A field with two
  // crops gives two rows, each keyed by its crop. "Select all" skips fields that have no crop, and
  // is left out where only one crop may be chosen.
  const rows: MenuRow[] = [
    ...options.groups.flatMap(({ containsCrops, fields, group, totalFields }) => [
      {
        key: `group ${group.id}`,
        content: (
          <GroupHeading
            name={startCase(group.name)}
            onSelectAll={
              containsCrops && !singleSelect
                ? () => addFieldCrops(...fields.flatMap(({ crop }) => crop ?? []))
                : undefined
            }
            totalFields={totalFields}
          />
        ),
      },
      ...fields.map((item) => ({
        key: item.crop ? `crop ${item.crop.id}` : `field ${item.field.id}`,
        content: (
          <FieldOption
            crops={getYearCropsForField(item.field.id)}
            item={item}
            onAddCrop={canAddCrops ? onAddCrop : undefined}
            onSelect={addFieldCrops}
            search={text}
          />
        ),
      })),
    ]),
    ...options.commodities.map((option) => ({
      key: `commodity ${option.commodity.id}`,
      content: (
        <CropOption onSelect={(crops) => addFieldCrops(...crops)} option={option} search={text} />
      ),
    })),
  ];

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: hears the keys of what stands inside
    <div
      ref={menuControl.references.menu}
      className={css(styles.menu)}
      onKeyDown={({ key }) => {
        // Key events bubble up, so Escape works from the search box as well as from the rows and
        // buttons.
        if (key === "Escape") menuControl.finish();
      }}
    >
      <div className={css(styles.head)}>
        {!singleSelect && (
          <Tabs<OptionType> onChange={setOptionType} value={optionType}>
            <Tab value="fields">Fields</Tab>
            <Tab value="fieldCrops">Crops</Tab>
          </Tabs>
        )}
        <Search
          // Begins empty again after each choice.
          key={searchCount}
          autofocus
          onChange={search.setText}
          onSubmit={chooseFirst}
          pause={0}
          placeholder={search.placeholder}
          style={{ marginTop: Spacing.xsmall, width: "100%" }}
        />
      </div>
      <div
        ref={body}
        className={css(styles.body)}
        onTouchMove={putKeyboardAway}
        style={{ maxHeight: getBodyHeight(innerHeight, isPhone) }}
      >
        {rows.length ? (
          <SecondStep>
            <LongList estimatedHeight={65} getKey={({ key }) => key} items={rows}>
              {({ content }) => content}
            </LongList>
          </SecondStep>
        ) : (
          <div className={css(styles.empty)}>{emptyNotice}</div>
        )}
      </div>
      <MenuListFooter>
        <div>
          {canAddCrops && (
            <>
              Can't find your crop?{" "}
              <Button color="primary" link onClick={() => onAddCrop()}>
                Add a crop
              </Button>
            </>
          )}
        </div>
        <Button color="primary" link onClick={menuControl.finish}>
          Close
        </Button>
      </MenuListFooter>
    </div>
  );
};
