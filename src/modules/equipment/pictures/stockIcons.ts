/*
 * Holds the list of bundled pictures and answers two questions about them: which ones belong to a
 * group, and whether an icon value is a file name at all. The second goes by a dot alone and
 * doesn't look at the list, so "red-tractor.png" and an unlisted "x.png" both count as local,
 * while "4711", null and undefined don't. `useEquipmentImage` relies on that answer to build an
 * address directly instead of asking for a photo.
 */
import {
  FERTILIZER,
  HARVESTER,
  type IconGroup,
  PLANTER,
  SPRAYER,
  TILLER,
  TRACTOR,
  WAGON,
} from "./constants";

/**
 * Used as a machine's icon, `file` is appended to the folder of its type:
 * "tiller/generic-plow.png" becomes "/images/resources/implements/tiller/generic-plow.png".
 */
interface StockIcon {
  name: string;
  /**
   * Compared strictly by `iconsByType`, so tillers are found by the number 7, not by "7".
   */
  group: IconGroup;
  /** Lies in the folder of its kind. */
  file: string;
}

/**
 * `iconsByType` keeps this order. A group without an entry, such as `OTHER`, gives an empty array.
 */
const stockIcons: StockIcon[] = [
  { name: "Blue Tractor", group: TRACTOR, file: "blue-tractor.png" },
  { name: "Green Combine", group: TRACTOR, file: "green-combine.png" },
  { name: "Green Quad Tractor", group: TRACTOR, file: "green-quad-tractor.png" },
  { name: "Green Track Tractor", group: TRACTOR, file: "green-track-tractor.png" },
  { name: "Green Tractor", group: TRACTOR, file: "green-tractor.png" },
  { name: "Red Combine", group: TRACTOR, file: "red-combine.png" },
  { name: "Red Quad Tractor", group: TRACTOR, file: "red-quad-tractor.png" },
  { name: "Red Tractor", group: TRACTOR, file: "red-tractor.png" },
  { name: "White Truck", group: TRACTOR, file: "white-truck.png" },
  { name: "Yellow Combine", group: TRACTOR, file: "yellow-combine.png" },
  { name: "Yellow Track Tractor", group: TRACTOR, file: "yellow-track-tractor.png" },
  { name: "Yellow Tractor", group: TRACTOR, file: "yellow-tractor.png" },
  { name: "Generic Fertilizer", group: FERTILIZER, file: "fertilizer/generic-fertilizer.png" },
  {
    name: "Generic Beet Harvester Blue",
    group: HARVESTER,
    file: "harvester/generic-beet-harvester-blue.png",
  },
  {
    name: "Generic Beet Harvester Green",
    group: HARVESTER,
    file: "harvester/generic-beet-harvester-green.png",
  },
  {
    name: "Generic Beet Harvester Red",
    group: HARVESTER,
    file: "harvester/generic-beet-harvester-red.png",
  },
  { name: "Generic Planter", group: PLANTER, file: "planter/generic-planter.png" },
  { name: "Generic Sprayer", group: SPRAYER, file: "sprayer/generic-sprayer.png" },
  { name: "Generic Disk Ripper Blue", group: TILLER, file: "tiller/generic-disk-ripper-blue.png" },
  { name: "Generic Plow", group: TILLER, file: "tiller/generic-plow.png" },
  { name: "Generic Rotary Hoe", group: TILLER, file: "tiller/generic-rotary-hoe.png" },
  { name: "Generic Row Cultivator", group: TILLER, file: "tiller/generic-row-cultivator.png" },
  { name: "Generic Tiller", group: TILLER, file: "tiller/generic-tiller.png" },
  { name: "Grain Cart", group: WAGON, file: "wagon/grain-cart.png" },
];

/** The pictures that come with the program for machines of this kind. */
export const iconsByType = (group: IconGroup): StockIcon[] =>
  stockIcons.filter((icon) => icon.group === group);

/** Whether a machine's picture comes with the program, and is no photo of the farm's own. */
export const isLocalIcon = (icon: string | null | undefined): icon is string =>
  Boolean(icon?.includes("."));
