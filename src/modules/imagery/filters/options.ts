/** The ways in which a satellite's picture can be coloured. */
export const imageTypes = [
  { id: "trueColor", label: "True Color", value: "True Color" },
  { id: "ndvi", label: "NDVI", value: "NDVI" },
  { id: "maxNdvi", label: "Max NDVI", value: "NDVI_relative" },
];

export const sortOptions = [
  { label: "Field Group (alphabetical)", value: "group" },
  { label: "Field Name (alphabetical)", value: "fieldName" },
  { label: "Cloud % (Low to high)", value: "cloud" },
  { label: "Recency (New to Old)", value: "date" },
];
