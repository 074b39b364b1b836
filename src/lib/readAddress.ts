/** The address in its parts, or nothing if it is none. `URL.canParse` is missing in iPhones up to iOS 16. */
export const readAddress = (address: string, base?: string): URL | undefined => {
  try {
    return new URL(address, base);
  } catch {
    return undefined;
  }
};
