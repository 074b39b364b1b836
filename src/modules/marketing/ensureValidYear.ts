import { isValidYear } from "@/hooks/cropYear";

/** What is no crop year counts as this one. */
export const ensureValidYear = (text: string): number => {
  const year = Number.parseInt(text, 10);
  return isValidYear(year) ? year : new Date().getFullYear();
};
