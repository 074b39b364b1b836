/*
 * Explains how to begin, and offers the button only to people who may write marketing. The form is
 * not drawn here: the click asks the page context to open it, and the page around this draws it.
 */
import { useMarketingPageContext } from "@/components/marketing";
import { Button } from "@/components/ro-ru/button";
import { Typography } from "@/components/ro-ru/constants";
import { BlankSlate } from "@/components/ro-ru/display";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { usePermissions } from "@/hooks";

const { text } = kitStyleSheet.create({
  text: { fontSize: Typography.sizes.lg, lineHeight: 1.5 },
});

/** In place of the cards while the year has no crops. */
export const AddCropBlankSlate = () => {
  // The context may come without an opener, which is why the click uses "?.": the button then does
  // nothing.
  const { openCropEditModal } = useMarketingPageContext();
  const { canWrite } = usePermissions();
  return (
    <BlankSlate icon="dollar" title="You haven't added any crops yet">
      <p className={kitStyleSheet.css(text)}>
        You haven't added any crops yet. As you add crops, they'll appear here. Add a new crop to
        get started.
      </p>
      {canWrite("marketing") && (
        <Button
          color="primary"
          id="add-new-crop-button"
          onClick={() => openCropEditModal?.()}
          size="lg"
        >
          Add a Crop
        </Button>
      )}
    </BlankSlate>
  );
};
