import { mapKeys, snakeCase } from "lodash-es";
import { restClient } from "@/collection/graphql/clients";
import { getUserConfig } from "@/collection/graphql/userConfig";

/** The user's screen choices as this page knows them, under their names on the wire. */
export const readUserConfig = (): Record<string, unknown> => {
  const cached = restClient.readQuery({ query: getUserConfig })?.userConfig;
  const { __typename, ...choices } = cached ?? {};
  return mapKeys(choices, (_, name) => snakeCase(name));
};
