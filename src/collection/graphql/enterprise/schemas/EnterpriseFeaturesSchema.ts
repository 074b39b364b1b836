import { string } from "yup";
import { partnerFeatures, usualFeatures } from "../enterpriseFeatures";

const enterpriseFeatures = [...usualFeatures, ...partnerFeatures];

export type EnterpriseFeature = (typeof enterpriseFeatures)[number];

/** The features that a query may depend on. A farm may have others too. */
export const EnterpriseFeaturesSchema = string().oneOf(enterpriseFeatures);
