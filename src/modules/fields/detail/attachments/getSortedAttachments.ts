/*
 * Sorts files by date, name or uploader, and holds the labels under which these orders are
 * offered.
 */
import dayjs from "dayjs";
import { sortBy } from "lodash-es";
import type { FieldFile } from "./FieldFile";

export type FileOrder = "date" | "name" | "user";

export const sortOptions: { label: string; value: FileOrder }[] = [
  { label: "Date (New to Old)", value: "date" },
  { label: "Name", value: "name" },
  { label: "User Uploaded", value: "user" },
];

const orders: Record<FileOrder, (file: FieldFile) => number | string> = {
  // Negated seconds put the newest first in an ascending sort: a file made at 200 gets -200 and
  // comes before one made at 100.
  date: ({ created }) => -dayjs(created).unix(),
  name: ({ name }) => name.toLowerCase(),
  user: ({ uploadedBy }) => uploadedBy.toLowerCase(),
};

/** Files that are equal in the chosen order are ordered by name. */
export const getSortedAttachments = (files: readonly FieldFile[], order: FileOrder): FieldFile[] =>
  sortBy(files, [orders[order], orders.name]);
