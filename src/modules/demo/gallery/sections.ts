/*
 * Builds the table of gallery sections from the files in the examples folder. Each entry joins a
 * title, an id and import folders with two loaders for the same file: one for its component, one
 * for its raw text. Both go through `load`, which finds the file by name, so nothing is fetched
 * until a section is drawn or its source is asked for.
 */
import { type ComponentType, type LazyExoticComponent, lazy } from "react";

/**
 * Without `eager`, the glob gives an object from path to import function, and calling the function
 * loads the module.
 */
const examples = import.meta.glob<Record<string, ComponentType>>("../examples/*.tsx");
/**
 * The same paths as above, but `?raw` makes each module's default export the file's text.
 */
const sources = import.meta.glob<string>("../examples/*.tsx", { query: "?raw", import: "default" });

export type GallerySection = {
  /** Stands in the address. */
  id: string;
  title: string;
  /** Where the components are imported from. */
  folders: string[];
  /**
   * Made once, when the table is built. Calling `lazy` during a render would give a new component
   * type each time and lose the state of the examples. A file without an export of its own name
   * yields a component that draws nothing.
   */
  Examples: LazyExoticComponent<ComponentType>;
  loadSource: () => Promise<string>;
};

/**
 * The key must match the glob's path exactly: "LinkExamples" becomes
 * "../examples/LinkExamples.tsx". As the function is async, an unknown name rejects the promise
 * instead of throwing at the caller.
 */
const load = async <Content>(files: Record<string, () => Promise<Content>>, name: string) => {
  const loadFile = files[`../examples/${name}.tsx`];
  if (!loadFile) throw new Error(`The gallery has no file "${name}"`);
  return loadFile();
};

/** The examples are what their file exports by its own name. */
const section = (title: string, file: string, id: string, ...furtherFolders: string[]) => ({
  id,
  title,
  folders: [id, ...furtherFolders].map((folder) => `@/components/ro-ru/${folder}`),
  Examples: lazy(async () => ({ default: (await load(examples, file))[file] ?? (() => null) })),
  // Each call returns a new promise, so whoever reads it with `use` has to keep hold of one.
  loadSource: () => load(sources, file),
});

const olderFolders = ["@/components/ui"];

/**
 * The order here is the order of the links, and the first entry is the default. Ids must be
 * unique, as they serve as lookup key, React key and address. An id also names the first folder:
 * "link" with "contact" gives "@/components/ro-ru/link" and "@/components/ro-ru/contact". Entries
 * from elsewhere replace `folders` after the spread, which has to come first.
 */
export const sections: GallerySection[] = [
  section("Sizes and type", "TokenExamples", "constants"),
  section("Colours", "ColorExamples", "colors"),
  section("Icons", "IconExamples", "icon"),
  section("Spinners and logos", "LoadingExamples", "loading", "logo"),
  section("Links", "LinkExamples", "link", "contact"),
  section("Buttons", "ButtonExamples", "button"),
  section("Popovers and tooltips", "PopoverExamples", "popover"),
  section("Menus", "DropdownExamples", "dropdown"),
  section("Forms", "FormExamples", "form"),
  {
    ...section("Inputs", "InputExamples", "input"),
    folders: ["@/components/ro-ru/input", "@/components/ra-di"],
  },
  section("Choices", "ChoiceExamples", "choice"),
  section("Pickers", "PickerExamples", "picker"),
  section("Tables and long lists", "TableExamples", "table", "long-list"),
  section("Crop badges", "CropBadgeExamples", "crop-badge"),
  section("Files and pictures", "AttachmentExamples", "attachments", "carousel"),
  section("Modals and dialogs", "ModalExamples", "modal"),
  section("Toasts", "ToastExamples", "toast"),
  section("Full screen", "FullscreenExamples", "fullscreen"),
  section("Page layout", "PageExamples", "page", "grid"),
  section("Page headers", "HeaderExamples", "header"),
  section("Display blocks", "DisplayExamples", "display"),
  section("Loading and errors", "FeedbackExamples", "feedback"),
  section("Filter bar", "FilterBarExamples", "filter-bar"),
  {
    ...section("Commodities and units", "CommodityExamples", "commodity"),
    folders: ["@/components/commodity", "@/components/units", "@/components/copy"],
  },
  {
    ...section("Crops and fields", "CropExamples", "crop"),
    folders: ["@/hoc", "@/components/crop", "@/components/field/chooser"],
  },
  {
    ...section("Inputs and mixes", "ProductExamples", "product"),
    folders: ["@/components/product", "@/components/product_recipe"],
  },
  {
    ...section("Activities", "ActivityExamples", "activity"),
    folders: ["@/components/activity", "@/components/equipment"],
  },
  { ...section("Older pickers", "OlderPickerExamples", "older-pickers"), folders: olderFolders },
  { ...section("Older widgets", "OlderWidgetExamples", "older-widgets"), folders: olderFolders },
];
