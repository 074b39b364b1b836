import type { CommodityFragment } from "@/collection/graphql/generated";

export interface ListedCommodity extends CommodityFragment {
  /** Set for a commodity that is listed and can't be chosen. */
  isDisabled?: boolean;
}

/** The last entry, which opens the form for a new commodity. */
export const addEntry = { id: "addCommodityAction", name: "+ Add commodity" } as const;

export type Entry = ListedCommodity | typeof addEntry;

export const isAddEntry = (entry: Entry): entry is typeof addEntry => entry.id === addEntry.id;

/** Whether the entry stays listed for the typed text. */
export const matchesText = ({ data }: { data: Entry }, text: string): boolean =>
  isAddEntry(data) || data.name.toLowerCase().includes(text.toLowerCase());
