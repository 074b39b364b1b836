/*
 * Shows the crop form, the field and crop choosers and the postal code input, working with the
 * farm's records rather than samples. The form is reached through functions that a higher-order
 * component injects, while the choosers hold their selection in local state, which is lost on
 * unmount.
 */
import { useState } from "react";
import { useYearFieldCrops } from "@/collection/graphql/fieldCrops";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { ActivityCropChooser } from "@/components/crop/chooser";
import { FieldChooser } from "@/components/field/chooser";
import { Button } from "@/components/ro-ru/button";
import { FormGroup } from "@/components/ro-ru/form";
import { Cluster } from "@/components/ro-ru/page";
import { ZipCodeInput } from "@/components/ro-ru/picker";
import { withCropMutation } from "@/hoc";
import { Example } from "../gallery/Example";

/**
 * The arrow around createCrop keeps the click event from being passed as its argument. The slice
 * takes four crops at most: two crops give two edit buttons, and none leaves only the button that
 * adds one.
 */
const CropButtons = withCropMutation(({ createCrop, editCrop }) => {
  const { crops } = useYearFieldCrops();
  return (
    <Cluster style={{ flexWrap: "wrap" }}>
      <Button color="primary" onClick={() => createCrop()}>
        Add crop
      </Button>
      {crops.slice(0, 4).map((crop) => (
        <Button key={crop.id} onClick={() => editCrop(crop)}>
          {crop.field.name}
        </Button>
      ))}
    </Cluster>
  );
});

const FieldsExample = () => {
  // The setter is handed over directly, so the chooser has to report the complete new selection,
  // not just the field that changed.
  const [fields, setFields] = useState<readonly BasicFieldFragment[]>([]);
  return (
    <FormGroup label="Fields">
      <FieldChooser value={fields} onChange={setFields} />
    </FormGroup>
  );
};

const CropsExample = () => {
  // The state type asks for nothing but an id, so no other property of a selected crop may be read
  // here.
  const [crops, setCrops] = useState<readonly { id: number }[]>([]);
  return <ActivityCropChooser mode="create" onChange={setCrops} selectedCrops={crops} />;
};

export const CropExamples = () => (
  <>
    <Example title="Crop form" note="It saves: these are the farm's own crops.">
      <CropButtons />
    </Example>
    <Example title="Fields">
      <FieldsExample />
    </Example>
    <Example title="Crops of the year" note="By field, by commodity or on a map.">
      <CropsExample />
    </Example>
    <Example title="Postal code" note="It saves that of the farm.">
      <ZipCodeInput />
    </Example>
  </>
);
