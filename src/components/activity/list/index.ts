export { ActivityCard, getProductNames } from "./ActivityCard";
export { ActivityEditorProvider, useActivityEditor } from "./ActivityEditor";
export { ActivityPopoverButton } from "./ActivityPopoverButton";
export { activityBulkDeletionPrompt, activityDeletionPrompt } from "./activityDeletionPrompt";
export { describeStatus, type StatusFlags } from "./activityStatus";
