export { ActivityCard, type CardActivity, getProductNames } from "./ActivityCard";
export { ActivityEditorProvider, useActivityEditor } from "./ActivityEditor";
export { ActivityPopoverButton } from "./ActivityPopoverButton";
export { activityBulkDeletionPrompt, activityDeletionPrompt } from "./activityDeletionPrompt";
export { describeStatus, isOverdueActivity, type StatusFlags } from "./activityStatus";
