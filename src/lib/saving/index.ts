export { getCancelSignal, runUntilCancelled } from "./cancelling";
export { describeFailure } from "./describeFailure";
export { inOrder } from "./inOrder";
export { layChanges } from "./layChanges";
export { NotSavedError } from "./NotSavedError";
export {
  type Change,
  type ChangeRequests,
  openSaving,
  type RecordRequests,
  type SavingOptions,
} from "./openSaving";
export { tellsNothing } from "./tellsNothing";
