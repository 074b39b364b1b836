import {
  prepareEnterpriseRequests,
  UpdateEnterpriseInputSchema,
} from "@/collection/graphql/enterprise";
import type { EnterpriseFragment } from "@/collection/graphql/generated";
import { Select } from "@/components/ro-ru/choice";
import { ControlledFormGroup } from "@/components/ro-ru/form";
import { Input } from "@/components/ro-ru/input";
import { useRecordForm } from "@/components/ro-ru/record-form";
import { notify } from "@/lib/channel";
import { listCountries } from "@/lib/countries";
import { type State, states } from "@/lib/states";
import { SectionHeading } from "../SectionHeading";
import { SettingsForm } from "../SettingsForm";
import { showStored } from "../showStored";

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

const toOptions = (places: readonly State[]) => [
  { label: "-- Select One --", value: "" },
  ...places.map(({ code, name }) => ({ label: name, value: code })),
];

interface TextRowProps {
  name: string;
  /** Which keys a phone shows. */
  inputMode?: "numeric" | "tel";
  label?: string;
  stretch?: boolean;
}

const TextRow = ({ inputMode, name, ...row }: TextRowProps) => (
  <ControlledFormGroup
    label={undefined}
    name={name}
    optional={false}
    render={({ field }) => <Input {...field} controlled display="block" inputMode={inputMode} />}
    {...row}
  />
);

const requests = prepareEnterpriseRequests("Update failed, please try again");

interface ZuvuFormProps {
  enterprise: EnterpriseFragment;
}

export const ZuvuForm = ({ enterprise }: ZuvuFormProps) => {
  const form = useRecordForm({
    onSaved: (stored, sent) => {
      showStored(form, toValues(stored), sent);
      notify("Changes saved.");
    },
    record: enterprise,
    requests,
    schema: UpdateEnterpriseInputSchema,
    toValues,
  });
  const country = form.watch("country");
  const statesOfCountry = states[country];

  const chooseCountry = (code: string) => {
    form.setValue("country", code, { shouldDirty: true });
    const isThere = states[code]?.some((state) => state.code === form.getValues("state"));
    if (!isThere) form.setValue("state", "", { shouldDirty: true });
  };

  return (
    <SettingsForm form={form}>
      <SectionHeading>Zuvu Information</SectionHeading>
      <TextRow label="Zuvu name" name="name" stretch />
      <TextRow inputMode="tel" label="Phone number" name="phone" />
      <TextRow inputMode="numeric" label="Harvested acres" name="acreage" />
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
      <TextRow label="Street" name="address" stretch />
      <TextRow name="address2" stretch />
      <TextRow label="City" name="city" />
      {statesOfCountry && (
        <ControlledFormGroup
          label={country === "CA" ? "Province" : "State"}
          name="state"
          optional={false}
          render={({ field }) => <Select {...field} block options={toOptions(statesOfCountry)} />}
        />
      )}
      <TextRow label="ZIP/Postal code" name="postalCode" />
    </SettingsForm>
  );
};
