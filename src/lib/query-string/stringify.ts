const encode = (text: string) =>
  encodeURIComponent(text).replace(
    /[!'()*]/g,
    (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`,
  );

const pairsOf = (name: string, value: unknown): string[] => {
  if (value !== null && typeof value === "object") {
    return Object.entries(value).flatMap(([key, member]) => pairsOf(`${name}[${key}]`, member));
  }
  return [`${encode(name)}=${encode(String(value ?? ""))}`];
};

/** The query text of the record; empty values and lists are left out. */
export const stringify = (rawParams: object): string =>
  Object.entries(rawParams)
    .filter(([, value]) => value)
    .flatMap(([name, value]) => pairsOf(name, value))
    .join("&");
