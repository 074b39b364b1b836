import type { ActivityListFragmentFragment } from "@/collection/graphql/generated";

type StoredActivity = ActivityListFragmentFragment;

/** One for each field crop; nothing where that one failed. */
type CreatedActivities = readonly (StoredActivity | null | undefined)[];

/** What the form has stored, and whether the person who is to do the work is to be told. */
export type SaveResult = { shouldNotify: boolean } & (
  | { type: "create"; activities: CreatedActivities }
  | { type: "update"; activity: StoredActivity }
);

/** What has become of an activity in the end. */
export interface WriteActivityResult {
  activityDescriptor:
    | { wasCompleted: false }
    | { wasCompleted: true; action: "create"; activities: CreatedActivities }
    | { wasCompleted: true; action: "update"; activity: StoredActivity };
  /** Tells what became of the notice to the person who is to do the work. */
  notificationDescriptor: {
    wasCompleted: boolean;
    activityCount?: number;
    message?: string;
    /** A person. */
    recipientId?: number;
  };
  /** Whether the activity is stored, and the notice sent if one was wanted. */
  wasFullyCompleted: boolean;
}
