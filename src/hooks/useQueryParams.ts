import { isEqual, mapValues, omitBy } from "lodash-es";
import { useMemo } from "react";
import type { NavigateOptions } from "@/lib/fragment-router";
import { History } from "@/lib/history";
import { parse, type QueryValue, stringify } from "@/lib/query-string";
import { useWindow } from "./useWindow";

type ParamValue = QueryValue | number | (QueryValue | number)[];
export type Params = Record<string, ParamValue>;

interface QueryParamsOptions {
  /** Leaves empty texts and lists out of the address. */
  compact?: boolean;
  /** Gives whole numbers as numbers. */
  convertTypes?: boolean;
}

const toNumber = (value: QueryValue) =>
  typeof value === "string" && /^[0-9]+$/.test(value) ? Number(value) : value;

const convert = (value: QueryValue): ParamValue =>
  Array.isArray(value) ? value.map(toNumber) : toNumber(value);

const isEmpty = (value: unknown) => value === "" || (Array.isArray(value) && value.length === 0);

/**
 * The query of the address's fragment, and a function that writes another in its place. Given
 * options hold as a whole: what they leave out is off.
 */
export const useQueryParams = (
  { compact, convertTypes }: QueryParamsOptions = { compact: true, convertTypes: true },
): [params: Params, update: (newParams: object, options?: NavigateOptions) => void] => {
  const { hash } = useWindow().location;
  const [, path = "", query = ""] = /^#?([^?]*)\??(.*)$/s.exec(hash) ?? [];

  const params = useMemo<Params>(() => {
    const texts = parse(query);
    return convertTypes ? mapValues(texts, convert) : texts;
  }, [query, convertTypes]);

  const update = (
    newParams: object,
    options: NavigateOptions = { replace: true, trigger: true },
  ) => {
    const next = compact ? omitBy(newParams, isEmpty) : newParams;
    if (isEqual(next, params)) return;
    const text = stringify(next);
    History.navigate(text ? `${path}?${text}` : path, options);
  };

  return [params, update];
};
