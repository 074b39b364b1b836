import type { Geometry } from "geojson";
import type {
  ActivityImageInput,
  ActivityIrrigationInput,
  GetActivityTypesQuery,
} from "@/collection/graphql/generated";
import type { MachineReference } from "@/components/equipment";
import type { CircleFeature } from "@/lib/map";

export type ActivityKind = GetActivityTypesQuery["activityTypes"][number];

/** A product as it is typed in. What else stands in the row is not sent. */
export interface InputRow {
  id?: number;
  amount?: number | string | null;
  amountRate?: string | null;
  amountUnit?: string | null;
  area?: number | string | null;
  areaUnit?: string | null;
  product?: number | null;
}

/** What all activities that are written at once have in common. */
export interface ActivityFormData {
  /** Only of an activity that is edited. */
  id?: number;
  /** Reads "2024-04-15", or is empty. */
  date: string;
  type?: number | null;
  /** The server calls the completed ones "DONE". */
  status: "CANCELLED" | "COMPLETED" | "PLANNED";
  isWorkOrder?: boolean;
  people: number[];
  equipment: readonly MachineReference[];
  inputs: readonly InputRow[];
  irrigation?: ActivityIrrigationInput | null;
  notes: string;
  images: readonly ActivityImageInput[];
}

/** A field's crop, with as much as the caller knows of it. */
export interface ActivityCrop {
  id: number;
  acreage?: number | null;
  commodity: { id: number; color?: string; name: string };
  cropYear: number;
  field?: { id: number; acreage?: number; geometry?: Geometry | null; name: string };
  geometry?: Geometry | null;
}

/** What differs from one crop to the next. */
export interface ActivityBulkAttributes {
  crop: ActivityCrop;
  /** A text once it has been typed. */
  acreage?: number | string | null;
  /** The worked area, where one was drawn. */
  geometry?: Geometry | null;
  /** The same as a circle, where it is one. */
  geometricCircumference?: CircleFeature | null;
  /** An outline is begun and not closed: it counts for nothing yet. */
  isDrawing?: boolean;
}
