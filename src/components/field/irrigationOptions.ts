/** The choices of every filter by irrigation. Both together are all fields. */
export const irrigationOptions = [
  { label: "Irrigated", value: "irrigation_true" },
  { label: "Not irrigated", value: "irrigation_false" },
];
