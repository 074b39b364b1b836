/*
 * Edits the counties and the kind of bids in a modal form. The form starts with the filters in use
 * and holds the changes to itself until they are submitted. Saving is left to the caller's
 * function, whose promise decides whether the modal closes.
 */
import { array, mixed, object, string } from "yup";
import type { BidType, CountyFragment } from "@/collection/graphql/generated";
import { Radio } from "@/components/ro-ru/choice";
import { ControlledFormGroup } from "@/components/ro-ru/form";
import { FormModal, useSchemaForm } from "@/components/ro-ru/record-form";
import type { Change } from "@/lib/saving";
import { HARVEST_BIDS, SPOT_BIDS } from "../bidTypes";
import { CountySelectionInput } from "./CountySelectionInput";
import type { AreaFilters } from "./useLocalPricesFilters";

/**
 * The labels name the fields on the screen, and tests find the county field by its label. An empty
 * list of counties is refused, since the bids are asked for by county.
 */
const AreaSchema = object({
  bidType: string<BidType>().label("Which bids do you want to see?").required(),
  counties: array(mixed<CountyFragment>().required())
    .label("Select counties in your pricing area")
    .min(1, "Choose at least one county")
    .required(),
});

/**
 * The values are those of the query and the saved configuration; the labels are free to change.
 */
const bidTypes = [
  { label: "Harvest Bids", value: HARVEST_BIDS },
  { label: "Spot Bids", value: SPOT_BIDS },
];

interface ConfigSelectionModalProps {
  filters: AreaFilters;
  onClose: () => void;
  onSave: (area: AreaFilters, change: Change) => Promise<unknown>;
}

/** Chooses where the shown bids come from, and which. */
export const ConfigSelectionModal = ({ filters, onClose, onSave }: ConfigSelectionModalProps) => {
  // Closing is tied to success. The second handler takes the rejection, so the modal stays open
  // with what was chosen, and the promise given to the form is fulfilled either way.
  const form = useSchemaForm({
    // The user has been told of a failure, and can try again.
    onSubmit: (area: AreaFilters, change) => onSave(area, change).then(onClose, () => {}),
    schema: AreaSchema,
    values: { bidType: filters.bidType, counties: filters.counties },
  });
  // Neither input is a plain form field, so the form passes them their value and takes changes
  // through the field's onChange. Both names must match the keys of the schema.
  return (
    <FormModal disabledUntilValid form={form} onClose={onClose} title="Edit pricing area">
      <ControlledFormGroup
        name="counties"
        render={({ field }) => (
          <CountySelectionInput onChange={field.onChange} selectedCounties={field.value} />
        )}
      />
      <ControlledFormGroup
        name="bidType"
        render={({ field }) => (
          <div>
            {bidTypes.map(({ label, value }) => (
              <Radio
                key={value}
                checked={field.value === value}
                label={label}
                name="bidType"
                onChange={() => field.onChange(value)}
                value={value}
              />
            ))}
          </div>
        )}
      />
    </FormModal>
  );
};
