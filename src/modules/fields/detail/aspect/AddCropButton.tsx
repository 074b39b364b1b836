import { useCropDialog } from "@/components/crop";
import { Button } from "@/components/ro-ru/button";

/** Plans a crop on the field for the selected year. */
export const AddCropButton = ({ fieldId }: { fieldId: number }) => {
  const [{ createCrop }, cropDialog] = useCropDialog();
  return (
    <>
      <Button color="primary" link onClick={() => createCrop(fieldId)}>
        Add crop
      </Button>
      {cropDialog}
    </>
  );
};
