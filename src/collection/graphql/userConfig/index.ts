export { type UserConfigAccessor, useUserConfig } from "./hooks/useUserConfig";
export { updateUserConfig } from "./mutations/updateUserConfig";
export { getUserConfig } from "./queries/getUserConfig";
export { UserConfigSchema, type UserConfigValues } from "./schemas/UserConfigSchema";
