import type { AttachmentChange, useFieldAttachments } from "@/collection/graphql/fields";

type FieldFiles = ReturnType<typeof useFieldAttachments>;

/** A file of a field, ready to be shown. */
export type FieldFile = FieldFiles["attachments"][number];

export type UpdateFiles = (change: AttachmentChange) => Promise<void>;
