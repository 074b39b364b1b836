/*
 * Shows a multi-select over crops while the form field behind it holds plain ids. On the way in
 * the ids are looked up among the given crops, and on the way out the chosen crops are reduced to
 * their ids again.
 */
import { keyBy } from "lodash-es";
import type { Reading } from "@/collection/graphql/useReading";
import { chooserStyles, getRetryProps } from "@/components/chooser";
import { ControlledFormGroup } from "@/components/ro-ru/form";
import { Chooser } from "@/components/ro-ru/picker";

interface CropChooserProps {
  crops: { id: number; name: string }[];
  label: string;
  /** The field of the form that holds the chosen ids. */
  name: string;
  reading: Pick<Reading<unknown>, "hasFailed" | "isLoading" | "readAgain">;
}

/** Chooses the crops that bear an entry. */
export const CropChooser = ({ crops, label, name, reading }: CropChooserProps) => {
  // An id without a crop in the list, as while the crops load, is left out of what is shown: of
  // the ids 3 and 9 with crop 3 alone at hand, one appears. The form's value stays untouched by
  // this.
  const cropById = keyBy(crops, "id");
  return (
    <ControlledFormGroup
      label={undefined}
      name={name}
      render={({ field: { onChange, value, ...field } }) => (
        <Chooser
          {...field}
          {...getRetryProps(reading)}
          aria-label={label}
          getOptionLabel={(crop) => crop.name}
          getOptionValue={({ id }) => String(id)}
          isLoading={reading.isLoading}
          isMulti
          onChange={(chosen) => onChange(chosen.map(({ id }) => id))}
          options={crops}
          placeholder="Type to search..."
          styles={chooserStyles}
          value={(value as number[]).flatMap((id) => cropById[id] ?? [])}
        />
      )}
    />
  );
};
