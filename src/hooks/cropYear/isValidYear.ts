/** Whether a crop year may be chosen: from 1970 to two years ahead. */
export const isValidYear = (value?: number | string | null): boolean => {
  if (value === undefined || value === null || value === "") return false;
  const year = Number(value);
  return year >= 1970 && year <= new Date().getFullYear() + 2;
};
