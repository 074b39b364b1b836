export { requiresFeatureDirective } from "./requiresFeatureDirective";
export { requiresPermissionDirective } from "./requiresPermissionDirective";
