import { capitalize, debounce, isEqual, mapKeys } from "lodash-es";
import { useEffect, useRef, useState } from "react";
import type { Collection, Model } from "@/model/base";

/** Loading a collection fires an event a record: they are taken together. */
const quietTime = 50;

const toCamelCase = (name: string) => {
  const words = name.replace(/([a-z])([A-Z])/g, "$1_$2").split(/[_\-\s]+/);
  const [first = "", ...others] = words.filter(Boolean);
  return first.toLowerCase() + others.map(capitalize).join("");
};

/** The record's attributes with names as the newer screens write them. */
export const readRecord = (attributes: object): Record<string, unknown> =>
  mapKeys(attributes, (_, name) => toCamelCase(name));

/** What `read` takes out of the older object, kept up to date; the first object holds for good. */
export const useLegacyData = <Source extends Collection | Model, Data>(
  source: Source,
  events: string,
  read: (source: Source) => Data,
): Data => {
  const [data, setData] = useState(() => read(source));
  const { current: followed } = useRef({ source, read, data });

  useEffect(() => {
    const refresh = debounce(() => {
      const next = followed.read(followed.source);
      if (isEqual(followed.data, next)) return;
      followed.data = next;
      setData(next);
    }, quietTime);
    followed.source.on(events, refresh);
    return () => {
      followed.source.off(events, refresh);
      refresh.cancel();
    };
  }, [followed, events]);

  return data;
};
