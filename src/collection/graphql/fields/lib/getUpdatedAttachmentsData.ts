import { isArray, isNumber, isObject, pick } from "lodash-es";
import type { FieldAttachmentInput } from "@/collection/graphql/generated";

interface StoredAttachment {
  id: number;
  filepickerId: string;
  name: string;
}

interface NewAttachment {
  filepickerId: string;
  name: string;
  size?: number | null;
}

/** New files, one file's new name, or the id of a file that goes. */
export type AttachmentChange = readonly NewAttachment[] | { id: number; name: string } | number;

/** The whole list that a field is to keep after a change. */
export const getUpdatedAttachmentsData = (
  stored: readonly StoredAttachment[],
  change?: AttachmentChange | null,
): FieldAttachmentInput[] => {
  const kept = stored.map((attachment) => pick(attachment, ["filepickerId", "id", "name"]));
  if (isNumber(change)) return kept.filter(({ id }) => id !== change);
  if (isArray(change)) {
    return [...kept, ...change.map((file) => pick(file, ["filepickerId", "name", "size"]))];
  }
  if (!isObject(change) || !("id" in change)) return kept;
  return kept.map((attachment) =>
    attachment.id === change.id ? { ...attachment, name: change.name } : attachment,
  );
};
