import type { ComponentType } from "react";
import type { UserFeature } from "@/collection/graphql/users";
import { HeatDropdown } from "@/components/field/weather";
import { Button } from "@/components/ro-ru/button";
import { addressOf } from "@/lib/addressOf";
import { FieldActivities } from "../activities/FieldActivities";
import { FieldAttachmentButton } from "../attachments/FieldAttachmentButton";
import { FieldAttachments } from "../attachments/FieldAttachments";
import { CropHistory } from "../crops/CropHistory";
import { Loads } from "../loads/Loads";
import { ScoutingNotes } from "../scouting/ScoutingNotes";
import { CropStatus } from "../weather/CropStatus";
import { Yield } from "../yield/Yield";
import { AddCropButton } from "./AddCropButton";
import { FieldYearPicker } from "./FieldYearPicker";

interface AspectProps {
  fieldId: number;
  fieldName: string;
}

interface Aspect {
  title: string;
  Body: ComponentType<AspectProps>;
  /** Not everybody who sees a field may see this of it. */
  permissionName?: UserFeature;
  /** What the head of the page offers. */
  Controls?: ComponentType<AspectProps>;
  /** What people must be allowed to change to see the controls. */
  changes?: UserFeature;
}

/** What can be seen of a field on a page of its own, by the last part of the address. */
export const aspects: Partial<Record<string, Aspect>> = {
  activities: { title: "Activities", Body: FieldActivities, permissionName: "activities" },
  attachments: {
    title: "Attachments",
    Body: FieldAttachments,
    Controls: FieldAttachmentButton,
    changes: "fields",
  },
  crop_history: {
    title: "Crop History",
    Body: ({ fieldId }) => <CropHistory fieldId={fieldId} showAll />,
    Controls: AddCropButton,
    changes: "fields",
  },
  gdd: {
    title: "Heat Units",
    Body: (props) => <CropStatus {...props} aspect="gdd" />,
    Controls: ({ fieldId }) => (
      <>
        <FieldYearPicker fieldId={fieldId} />
        <HeatDropdown />
      </>
    ),
  },
  loads: { title: "Loads", Body: Loads, permissionName: "scale_tickets" },
  rainfall: {
    title: "Rainfall",
    Body: (props) => <CropStatus {...props} aspect="rainfall" />,
    Controls: FieldYearPicker,
  },
  scouting: {
    title: "Scouting",
    Body: ScoutingNotes,
    permissionName: "activities",
    changes: "activities",
    Controls: ({ fieldId }) => (
      <Button color="primary" href={addressOf.newNote(fieldId)} link>
        Add note
      </Button>
    ),
  },
  yield: { title: "Yield", Body: Yield },
};
