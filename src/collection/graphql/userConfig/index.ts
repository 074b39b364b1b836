export { useUserConfig } from "./hooks/useUserConfig";
export { getUserConfig } from "./queries/getUserConfig";
export { UserConfigSchema, type UserConfigValues } from "./schemas/UserConfigSchema";
