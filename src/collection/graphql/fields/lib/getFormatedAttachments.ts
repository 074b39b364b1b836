/*
 * Sorts a field's files and turns each into its displayed form. Sorting comes first and works on
 * the stored values.
 */
import dayjs from "dayjs";
import { sortBy } from "lodash-es";
import type { FieldWithAttachmentsFragment } from "@/collection/graphql/generated";

type FieldAttachment = FieldWithAttachmentsFragment["attachments"][number];

/**
 * 1536 bytes give "2kb"; 0, null and undefined come back as they are, without a unit.
 */
const formatSize = (bytes?: number | null) => bytes && `${Math.round(bytes / 1024)}kb`;

const format = (attachment: FieldAttachment) => {
  const { created, size, user } = attachment;
  // The text for `size` follows the spread, so it replaces the number.
  return {
    ...attachment,
    date: dayjs(created).format("MMM DD, YYYY"),
    size: formatSize(size),
    uploadedBy: user ? `${user.firstName} ${user.lastName}` : "",
  };
};

/** The attachments as they are shown: the newest first, those of the same second by name. */
export const getFormatedAttachments = (attachments: readonly FieldAttachment[]) =>
  sortBy(attachments, [
    ({ created }) => -dayjs(created).unix(),
    ({ name }) => name.toLowerCase(),
  ]).map(format);
