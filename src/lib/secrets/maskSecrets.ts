import { isPlainObject } from "lodash-es";
import { maskText } from "./maskText";

const mask = "***";
const secretName = /password|passwd|token|secret|key|authorization|cookie/i;

/**
 * A copy that may leave the program: same shape, but what stands under a name like "password" or
 * "apiKey" is masked, and so are secrets inside texts.
 */
export const maskSecrets = <Value>(value: Value): Value => {
  const openCopies = new Map<unknown, unknown>();
  const secretCopies = new Map<unknown, unknown>();

  const copy = (part: unknown, isSecret: boolean): unknown => {
    if (part === null || part === undefined || part === "") return part;
    const copies = isSecret ? secretCopies : openCopies;
    if (copies.has(part)) return copies.get(part);
    if (Array.isArray(part)) {
      const list: unknown[] = [];
      copies.set(part, list);
      for (const entry of part) list.push(copy(entry, isSecret));
      return list;
    }
    if (isPlainObject(part)) {
      const record: Record<string, unknown> = {};
      copies.set(part, record);
      for (const [name, entry] of Object.entries(part)) {
        record[name] = copy(entry, isSecret || secretName.test(name));
      }
      return record;
    }
    if (isSecret) return mask;
    return typeof part === "string" ? maskText(part) : part;
  };

  return copy(value, false) as Value;
};
