/*
 * Edits the farm's name, phone, acreage and address in one form. Stored records become form values
 * through toValues, at the start and again after a save, when showStored merges the answer with
 * what was typed in the meantime. The choice of country governs the state: it decides whether that
 * field is shown, what it offers and whether its value may stay.
 */
import type { ComponentProps } from "react";
import {
  prepareEnterpriseRequests,
  UpdateEnterpriseInputSchema,
} from "@/collection/graphql/enterprise";
import type { EnterpriseFragment } from "@/collection/graphql/generated";
import { Select } from "@/components/ro-ru/choice";
import { ControlledFormGroup } from "@/components/ro-ru/form";
import { TextRow, useRecordForm } from "@/components/ro-ru/record-form";
import { notify } from "@/lib/channel";
import { listCountries } from "@/lib/countries";
import { type State, states } from "@/lib/states";
import { SectionHeading } from "../SectionHeading";
import { SettingsForm } from "../SettingsForm";
import { showStored } from "../showStored";

/**
 * Missing texts become empty strings, which controlled inputs need. Acreage stays null, so that an
 * unknown size is not shown as 0.
 */
const toValues = (enterprise?: EnterpriseFragment) => ({
  acreage: enterprise?.acreage ?? null,
  address: enterprise?.address ?? "",
  address2: enterprise?.address2 ?? "",
  city: enterprise?.city ?? "",
  country: enterprise?.country ?? "",
  name: enterprise?.name ?? "",
  phone: enterprise?.phone ?? "",
  postalCode: enterprise?.postalCode ?? "",
  state: enterprise?.state ?? "",
});

/**
 * The empty value of the first option equals what toValues gives for a missing place, so an unset
 * field shows "-- Select One --".
 */
const toOptions = (places: readonly State[]) => [
  { label: "-- Select One --", value: "" },
  ...places.map(({ code, name }) => ({ label: name, value: code })),
];

/**
 * The props are spread last and so win over the defaults. The second street line passes no label
 * and names itself through aria-label.
 */
const PlainRow = (props: ComponentProps<typeof TextRow>) => (
  <TextRow controlled display="block" label={undefined} optional={false} {...props} />
);

const requests = prepareEnterpriseRequests("Update failed, please try again");

interface ZuvuFormProps {
  enterprise: EnterpriseFragment;
}

export const ZuvuForm = ({ enterprise }: ZuvuFormProps) => {
  const form = useRecordForm({
    // The callback uses the form that this very call returns. That works because it runs after a
    // save, when the constant has long been set.
    onSaved: (stored, sent) => {
      showStored(form, toValues(stored), sent);
      notify("Changes saved.");
    },
    record: enterprise,
    requests,
    schema: UpdateEnterpriseInputSchema,
    toValues,
  });
  // Undefined for a country without listed states, which hides the state field below.
  const country = form.watch("country");
  const statesOfCountry = states[country];

  const chooseCountry = (code: string) => {
    form.setValue("country", code, { shouldDirty: true });
    // With SK chosen under CA, a change to DE finds no list, so the state is emptied. A code that
    // the new country's list also holds is kept. The shouldDirty option is needed because setValue
    // does not mark a field as changed by itself.
    const isThere = states[code]?.some((state) => state.code === form.getValues("state"));
    if (!isThere) form.setValue("state", "", { shouldDirty: true });
  };

  return (
    <SettingsForm form={form}>
      <SectionHeading>Zuvu Information</SectionHeading>
      <PlainRow label="Zuvu name" name="name" stretch />
      <PlainRow inputMode="tel" label="Phone number" name="phone" />
      <PlainRow inputMode="numeric" label="Harvested acres" name="acreage" />
      <SectionHeading>Zuvu Address</SectionHeading>
      <ControlledFormGroup
        label="Country"
        name="country"
        optional={false}
        render={({ field }) => (
          <Select
            {...field}
            block
            onChange={({ target }) => chooseCountry(target.value)}
            options={toOptions(listCountries())}
            value={country}
          />
        )}
        stretch
      />
      <PlainRow label="Street" name="address" stretch />
      <PlainRow aria-label="Street, second line" name="address2" stretch />
      <PlainRow label="City" name="city" />
      {statesOfCountry && (
        <ControlledFormGroup
          label={country === "CA" ? "Province" : "State"}
          name="state"
          optional={false}
          render={({ field }) => <Select {...field} block options={toOptions(statesOfCountry)} />}
        />
      )}
      <PlainRow label="ZIP/Postal code" name="postalCode" />
    </SettingsForm>
  );
};
