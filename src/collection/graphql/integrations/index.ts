export { GET_INTEGRATIONS } from "./queries/getIntegrations";
