/*
 * Offers the stored delivery locations and lets a new one be typed in. A typed name is sent to the
 * server, and the id that comes back becomes the field's value. The new location is also kept in
 * local state, so that the value has a label before the list that was read contains it.
 */
import { useState } from "react";
import { createPricelineLocation, getPricelineLocations } from "@/collection/graphql/contracts";
import type { PricelineLocationFragment } from "@/collection/graphql/generated";
import { prepareMutation } from "@/collection/graphql/prepareMutation";
import { useReading } from "@/collection/graphql/useReading";
import { getRetryProps, getValueProps, type ValueFieldProps } from "@/components/chooser";
import { CreatableChooser } from "@/components/ro-ru/picker";
import { useAsyncFn } from "@/hooks";

const failureMessage = "An error with creating the location occurred.";
const create = prepareMutation(createPricelineLocation, ["getPricelineLocations"], {
  failureMessage,
});

/** Chooses where grain is delivered, or stores a new place. */
export const PricelineLocationsDropdown = ({ disabled, ...props }: ValueFieldProps<string>) => {
  const { data, hasFailed, isLoading, readAgain } = useReading(getPricelineLocations);
  const [created, setCreated] = useState<PricelineLocationFragment>();
  // While this runs the chooser is disabled and shows as loading, so a second location can't be
  // started from it.
  const [{ loading: isCreating }, createLocation] = useAsyncFn(
    async (typed: string) => {
      const answer = await create({ input: { publicName: typed.trim() } });
      const location = answer.data?.createPricelineLocation?.pricelineLocation;
      // Without a location in the answer the field keeps the value it had.
      if (!location) return;
      setCreated(location);
      props.onChange(location.id);
    },
    [props.onChange],
  );

  const stored = data?.getPricelineLocations ?? [];
  const isListed = (id?: string | null) => stored.some((location) => location.id === id);
  // Once the list has the new location too, the local one is left out, or it would be offered
  // twice.
  const locations = created && !isListed(created.id) ? [...stored, created] : stored;
  const options = locations.map(({ id, publicName }) => ({ label: publicName, value: id }));
  return (
    <CreatableChooser
      placeholder=""
      {...getValueProps({ ...props, disabled: disabled || isLoading || isCreating }, options)}
      {...getRetryProps({ hasFailed, readAgain })}
      formatCreateLabel={(typed) => `Create ${typed.trim()}`}
      isClearable
      isLoading={isLoading || isCreating}
      isValidNewOption={(typed) =>
        Boolean(typed.trim()) && options.every(({ label }) => label !== typed.trim())
      }
      onCreateOption={createLocation}
    />
  );
};
