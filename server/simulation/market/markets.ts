/** How a crop trades on its exchange. */
export interface Market {
  /** What a unit costs in a usual year, in dollars. */
  usualPrice: number;
  /** Its delivery months, by the exchange's letters. */
  months: string;
  /** The delivery month that prices the new crop. */
  newCrop: string;
  /** The month in which most of it is cut, from 1 to 12. */
  harvest: number;
}

/** By the symbol that the commodities name, in the order of the quotes. */
export const markets: Readonly<Record<string, Market>> = {
  ZC: { usualPrice: 4.4, months: "HKNUZ", newCrop: "Z", harvest: 10 },
  ZS: { usualPrice: 10.9, months: "FHKNQUX", newCrop: "X", harvest: 10 },
  ZW: { usualPrice: 5.7, months: "HKNUZ", newCrop: "N", harvest: 7 },
  KE: { usualPrice: 5.9, months: "HKNUZ", newCrop: "N", harvest: 7 },
  MWE: { usualPrice: 6.4, months: "HKNUZ", newCrop: "U", harvest: 8 },
  ZO: { usualPrice: 3.6, months: "HKNUZ", newCrop: "N", harvest: 7 },
  ZR: { usualPrice: 15.2, months: "FHKNUX", newCrop: "U", harvest: 9 },
  RS: { usualPrice: 11.8, months: "FHKNX", newCrop: "X", harvest: 9 },
  CT: { usualPrice: 0.74, months: "HKNVZ", newCrop: "Z", harvest: 10 },
};

/** The exchanges' letters for the months from January to December. */
export const monthLetters = "FGHJKMNQUVXZ";
