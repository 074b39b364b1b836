import { connect } from "./connect";
import { usePermissions } from "./usePermissions";

/** Gives a component the functions of `usePermissions`. */
export const withPermissions = connect(usePermissions);
