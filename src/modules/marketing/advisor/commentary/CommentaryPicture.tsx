import { fileClient } from "@/components/ra-di";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

export interface CommentaryAsset {
  /** The handle of a stored file. */
  filepickerId: string | null;
  /** "IMAGE", or else a document. */
  type: string;
  url: string | null;
}

const { picture } = kitStyleSheet.create({ picture: { display: "block", maxWidth: "100%" } });

export const isPicture = ({ type }: CommentaryAsset) => type === "IMAGE";

/** A picture that belongs to a commentary. */
export const CommentaryPicture = ({ asset: { filepickerId } }: { asset: CommentaryAsset }) =>
  filepickerId && (
    <img
      alt=""
      className={kitStyleSheet.css(picture)}
      src={fileClient.getImagePreviewUrl(filepickerId, { quality: 75 })}
    />
  );
