import type { BasicFieldFragment } from "@/collection/graphql/generated";

/** What both columns of a field's page get. */
export interface FieldPartProps {
  field: BasicFieldFragment;
  isMobile: boolean;
  /** Opens the form for what is known of the field beside its boundary. */
  onEdit: () => void;
  year: number;
}
