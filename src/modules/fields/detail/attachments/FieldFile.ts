import type { AttachmentChange, useFieldAttachments } from "@/collection/graphql/fields";

type FieldFiles = ReturnType<typeof useFieldAttachments>;

/** A file of a field, ready to be shown. */
export type FieldFile = FieldFiles["attachments"][number];

/** The signal tells that the user has given the change up. */
export type UpdateFiles = (change: AttachmentChange, signal?: AbortSignal) => Promise<void>;
