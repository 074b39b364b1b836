/** The orders of the field list, as every menu offers them. */
export const sortOptions = [
  { label: "Recent rainfall (most to least)", value: "desc" },
  { label: "Recent rainfall (least to most)", value: "asc" },
  { label: "Alphabetical by field name", value: "fieldname" },
  { label: "Alphabetical by group name", value: "default" },
];
