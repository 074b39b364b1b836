import { isNil, omitBy } from "lodash-es";
import { inOrder } from "@/lib/saving";
import { defaultCache } from "../cache";
import { marketingClient } from "../clients/marketingClient";
import { restClient } from "../clients/restClient";
import { writeAtOnce } from "../showAtOnce";
import { updateUserConfig } from "./mutations/updateUserConfig";
import { getUserConfig } from "./queries/getUserConfig";
import { UserConfigSchema, type UserConfigValues } from "./schemas/UserConfigSchema";

/** What is shown at this moment: a save that waits for its answer is in it already. */
export const readUserConfig = () =>
  defaultCache.readQuery({ query: getUserConfig }, true)?.userConfig;

/** An absent choice is the default one. The client reads those that were never made as null. */
const complete = (config: object) =>
  UserConfigSchema.cast(omitBy(config, isNil), { stripUnknown: true });

/** The whole record travels, so the change is laid over what the person's other devices have chosen. */
const sendChanges = async (changes: Partial<UserConfigValues>): Promise<void> => {
  const stored = await restClient.query({ fetchPolicy: "no-cache", query: getUserConfig });
  // After a lost answer, the main client reads again what the screens show.
  await marketingClient.mutate({
    mutation: updateUserConfig,
    context: { isPersonal: true, isTold: () => true },
    variables: { input: complete({ ...stored.data?.userConfig, ...changes }) },
    update: (cache, { data }) => {
      if (data) cache.writeQuery({ query: getUserConfig, data: { userConfig: data.userConfig } });
    },
  });
};

/** Shows the choices at once and saves them. If that fails, the screens go back to the former ones. */
export const saveUserConfig = (changes: Partial<UserConfigValues>): Promise<void> => {
  const chosen = complete({ ...readUserConfig(), ...changes });
  const userConfig = { ...chosen, __typename: "UserConfig" as const };
  return writeAtOnce(
    (cache) => cache.writeQuery({ query: getUserConfig, data: { userConfig } }),
    () => inOrder("user config", () => sendChanges(changes)),
  );
};
