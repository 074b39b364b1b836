import { mapKeys, snakeCase } from "lodash-es";

/** Names a record's keys as the recipe resources do. */
export const convertKeysToLegacy = (record: object) => mapKeys(record, (_, key) => snakeCase(key));
