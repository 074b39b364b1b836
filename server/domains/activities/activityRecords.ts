import type {
  ActivityInputInput,
  ActivityIrrigationInput,
  ActivityStatus,
  MachineDataProvider,
} from "@/collection/graphql/generated";
import type { Stored } from "../../records.ts";

export type InputValues = ActivityInputInput & { id: number };

/** An activity as it is kept. Costs follow from purchases and from the kind of work. */
export type ActivityValues = {
  acreage: number;
  crop: number;
  date: string;
  field: number;
  geometry?: unknown;
  geometricCircumference?: unknown;
  images: object[];
  implements: number[];
  inputs: InputValues[];
  irrigation: (ActivityIrrigationInput & { id: number; product?: number }) | null;
  isAAR: boolean;
  isMachineData: boolean;
  isWorkOrder: boolean;
  machineDataProviders: MachineDataProvider[] | null;
  notes: string;
  people: number[];
  recordings: number[];
  status: ActivityStatus;
  tractors: number[];
  type: number | null;
};

export type ActivityRecord = Stored<ActivityValues>;

/** An input that knows where it was applied. */
export type AppliedInput = InputValues & { activity: number };

export const inputsOf = ({ id, inputs }: ActivityRecord): AppliedInput[] =>
  inputs.map((input) => ({ ...input, activity: id }));
