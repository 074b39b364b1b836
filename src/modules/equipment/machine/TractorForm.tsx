import { ControlledFormGroup } from "@/components/ro-ru/form";
import { Input, NumericInput } from "@/components/ro-ru/input";
import { TRACTOR } from "../pictures/constants";
import { FIRST_YEAR, LAST_YEAR } from "./machineSchemas";
import { NotesAndIcon } from "./NotesAndIcon";
import { OwnershipButtons } from "./OwnershipButtons";

/** The rows of a tractor's form. */
export const TractorForm = ({ isNew }: { isNew: boolean }) => (
  <>
    <ControlledFormGroup
      name="name"
      stretch
      render={({ field }) => <Input {...field} autoFocus={isNew} maxLength={45} />}
    />
    <ControlledFormGroup
      label="Make (optional)"
      name="make"
      optional={false}
      render={({ field }) => <Input {...field} />}
    />
    <ControlledFormGroup
      label="Model (optional)"
      name="model"
      optional={false}
      render={({ field }) => <Input {...field} />}
    />
    <ControlledFormGroup
      label="Horsepower (optional)"
      name="horsepower"
      optional={false}
      render={({ field }) => <NumericInput {...field} min={0} suffix="hp" type="integer" />}
    />
    <ControlledFormGroup
      label="Fuel capacity (optional)"
      name="fuelCapacity"
      optional={false}
      render={({ field }) => <NumericInput {...field} min={0} suffix="gal" type="integer" />}
    />
    <ControlledFormGroup
      label="Year (optional)"
      name="year"
      optional={false}
      render={({ field }) => (
        <NumericInput {...field} max={LAST_YEAR} min={FIRST_YEAR} step={1} type="integer" />
      )}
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
