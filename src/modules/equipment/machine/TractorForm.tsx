import { ControlledFormGroup } from "@/components/ro-ru/form";
import { NumberRow, TextRow } from "@/components/ro-ru/record-form";
import { TRACTOR } from "../pictures/constants";
import { FIRST_YEAR, LAST_YEAR } from "./machineSchemas";
import { NotesAndIcon } from "./NotesAndIcon";
import { OwnershipButtons } from "./OwnershipButtons";

/** The rows of a tractor's form. */
export const TractorForm = ({ isNew }: { isNew: boolean }) => (
  <>
    <TextRow name="name" stretch autoFocus={isNew} maxLength={45} />
    <TextRow label="Make (optional)" name="make" optional={false} />
    <TextRow label="Model (optional)" name="model" optional={false} />
    <NumberRow
      label="Horsepower (optional)"
      name="horsepower"
      optional={false}
      min={0}
      suffix="hp"
      type="integer"
    />
    <NumberRow
      label="Fuel capacity (optional)"
      name="fuelCapacity"
      optional={false}
      min={0}
      suffix="gal"
      type="integer"
    />
    <NumberRow
      label="Year (optional)"
      name="year"
      optional={false}
      max={LAST_YEAR}
      min={FIRST_YEAR}
      step={1}
      type="integer"
    />
    <ControlledFormGroup
      label="Ownership (optional)"
      name="isRented"
      optional={false}
      render={({ field }) => <OwnershipButtons isRented={field.value} onChange={field.onChange} />}
    />
    <NotesAndIcon iconGroup={TRACTOR} />
  </>
);
