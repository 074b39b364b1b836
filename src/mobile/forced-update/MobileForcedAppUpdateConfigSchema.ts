import { object, string } from "yup";

const MobileForcedAppUpdatePlatformDetails = object({
  /** The app versions no longer fully supported, such as "<=1.1.1". */
  deprecatedRange: string().required(),
}).required();

/** The release flag that names outdated phone apps. */
export const MobileForcedAppUpdateConfigSchema = object({
  android: MobileForcedAppUpdatePlatformDetails,
  ios: MobileForcedAppUpdatePlatformDetails,
});
