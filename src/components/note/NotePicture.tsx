/*
 * Draws the preview image of an attached file and falls back to an icon. Whether a preview exists
 * is not asked beforehand: the image is simply tried, and its error event switches the component
 * over.
 */
import type { NoteFile } from "@/collection/graphql/notes";
import { fileClient } from "@/components/ra-di";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { IconContainer } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useBoolean } from "@/hooks/useBoolean";

/** Older records name the handle as it travels. */
type PictureRecord = Partial<NoteFile> & { filepicker_id?: string };

const styles = kitStyleSheet.create({
  picture: { display: "block", height: "100%", objectFit: "cover", width: "100%" },
  file: {
    alignItems: "center",
    backgroundColor: GreyColors.smoke96,
    color: UIColors.quiet,
    display: "flex",
    height: "100%",
    justifyContent: "center",
  },
});

/** A small picture of an attached file; a document, which has none, shows a sheet of paper. */
export const NotePicture = ({ file }: { file: PictureRecord }) => {
  const [hasFailed, { on: fail }] = useBoolean();
  // The name with the underscore wins when a record has both.
  const handle = file.filepicker_id ?? file.filepickerId ?? "";
  if (hasFailed) {
    return (
      <span className={kitStyleSheet.css(styles.file)}>
        <IconContainer icon="notes" size="xxlarge" />
      </span>
    );
  }
  // The preview is requested at 100 by 100, while the style stretches it over its cell and crops
  // what doesn't fit.
  return (
    <img
      alt=""
      className={kitStyleSheet.css(styles.picture)}
      loading="lazy"
      onError={fail}
      src={fileClient.getImagePreviewUrl(handle, { height: 100, width: 100 })}
    />
  );
};
