import { connect } from "./connect";
import { useViewType } from "./useViewType";

/** Gives a component the view type as `viewType`. */
export const withViewType = connect(() => ({ viewType: useViewType() }));
