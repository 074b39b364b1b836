/*
 * Turns the images and recordings of an activity into one list of attachments with ready picture
 * addresses. Images come first, so one of them is the default choice where there are any.
 * Recordings follow if they have frames, and are pictured by the land of the field. The literal
 * isRecording tells the two shapes apart, and the exported types are derived from the returned
 * list.
 */
import type { ActivityDetailFragment } from "@/collection/graphql/generated";
import { fileClient } from "@/components/ra-di";
import { getIconPath } from "@/lib/map/features";

export type AttachedActivity = Pick<ActivityDetailFragment, "field" | "images" | "recordings">;

interface Sizes {
  /** The sides of the square pictures, in pixels. */
  previewSize: number;
  thumbnailSize: number;
}

const getPicture = ({ filepickerId, url }: AttachedActivity["images"][number], size: number) =>
  filepickerId
    ? fileClient.getImagePreviewUrl(filepickerId, { height: size, quality: 75, width: size })
    : (url ?? "");

/** What an activity shows beside its facts: its photos and files, then where its machines went. */
export const getAttachments = (
  { field, images, recordings }: AttachedActivity,
  { previewSize, thumbnailSize }: Sizes,
) => {
  // The picture depends on field and size alone, so recordings of one activity look alike.
  const getLand = (size: number) => getIconPath(field, { height: size, width: size });
  return [
    ...images.map((image) => ({
      id: image.filepickerId || image.url || "",
      isRecording: false as const,
      fileName: image.name ?? "",
      previewUrl: getPicture(image, previewSize),
      thumbUrl: getPicture(image, thumbnailSize),
      url: image.filepickerId ? fileClient.getUrl(image.filepickerId) : (image.url ?? ""),
    })),
    ...recordings
      .filter(({ frames }) => frames.length > 0)
      .map((recording) => ({
        id: recording.id,
        isRecording: true as const,
        previewUrl: getLand(previewSize),
        recording,
        thumbUrl: getLand(thumbnailSize),
      })),
  ];
};

export type Attachment = ReturnType<typeof getAttachments>[number];
export type AttachedFile = Extract<Attachment, { isRecording: false }>;
