const pixels = (length: string, unit: string) => Number(length) * (unit === "px" ? 1 : 16);

const matches = (query: string) =>
  [...query.matchAll(/\((min|max)-width:\s*([\d.]+)(px|em|rem)\)/g)].every(
    ([, bound, length = "", unit = ""]) =>
      bound === "min"
        ? window.innerWidth >= pixels(length, unit)
        : window.innerWidth <= pixels(length, unit),
  );

/** The test browser has no media queries: widths follow `window.innerWidth`, all else is false. */
export const matchMedia = (query: string): MediaQueryList => {
  const list = new EventTarget();
  const isAboutWidth = /-width/.test(query);
  return Object.assign(list, {
    media: query,
    matches: isAboutWidth && matches(query),
    onchange: null,
    addListener: () => {},
    removeListener: () => {},
  });
};

/** Makes the page this wide, in pixels: 1000 and less is a phone. */
export const setWidth = (width: number): void => {
  window.innerWidth = width;
  window.dispatchEvent(new Event("resize"));
};
