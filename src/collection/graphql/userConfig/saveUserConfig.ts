import { restClient } from "../clients/restClient";
import { updateUserConfig } from "./mutations/updateUserConfig";
import { getUserConfig } from "./queries/getUserConfig";
import { UserConfigSchema } from "./schemas/UserConfigSchema";

/** Shows the choices at once and saves them. If that fails, the screens go back to the former ones. */
export const saveUserConfig = async (config: object): Promise<void> => {
  const input = UserConfigSchema.cast(config, { stripUnknown: true });
  await restClient.mutate({
    mutation: updateUserConfig,
    variables: { input },
    optimisticResponse: { userConfig: { __typename: "UserConfig", ...input } },
    update: (cache, { data }) => {
      if (data) cache.writeQuery({ query: getUserConfig, data: { userConfig: data.userConfig } });
    },
  });
};
