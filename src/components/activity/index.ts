export { primeActivityCache } from "./form/primeActivityCache";
export type { WriteActivityResult } from "./WriteActivityResult";
export { WriteActivityWorkflow, type WriteActivityWorkflowProps } from "./WriteActivityWorkflow";
export { type WriteActivityStarter, withWriteActivityWorkflow } from "./withWriteActivityWorkflow";
