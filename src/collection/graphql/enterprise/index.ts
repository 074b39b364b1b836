export { prepareEnterpriseRequests } from "./enterpriseRequests";
export { UPDATE_ENTERPRISE } from "./mutations/updateEnterprise";
export { GET_CURRENT_ENTERPRISE } from "./queries/getCurrentEnterprise";
export {
  type EnterpriseFeature,
  EnterpriseFeaturesSchema,
} from "./schemas/EnterpriseFeaturesSchema";
export { UpdateEnterpriseInputSchema } from "./schemas/UpdateEnterpriseInputSchema";
