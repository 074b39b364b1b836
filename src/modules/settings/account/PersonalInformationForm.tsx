import { pick } from "lodash-es";
import { useEffect } from "react";
import { string } from "yup";
import type { CurrentUser } from "@/collection/graphql/generated";
import {
  LegacyPersonSchema,
  preparePersonRequests,
  type SentPerson,
  sentPersonFields,
} from "@/collection/graphql/people";
import { ControlledFormGroup } from "@/components/ro-ru/form";
import { Input } from "@/components/ro-ru/input";
import { useRecordForm } from "@/components/ro-ru/record-form";
import { useAuth } from "@/context/auth";
import { notify } from "@/lib/channel";
import { SettingsForm } from "../SettingsForm";
import { showStored } from "../showStored";

/** People of every role may correct their names, also of those that are not given here. */
const PersonalSettingsFormSchema = LegacyPersonSchema.pick([...sentPersonFields]).shape({
  role: string(),
});

const requests = preparePersonRequests("An error occurred");

interface PersonalInformationFormProps {
  user: CurrentUser;
}

/** An invitation tells no phone number, and nothing is saved without one. */
const isPhoneKnown = (user: CurrentUser) => LegacyPersonSchema.pick(["phone"]).isValidSync(user);

/** Who the user is. The address is only shown, and so is the phone number once there is one. */
export const PersonalInformationForm = ({ user }: PersonalInformationFormProps) => {
  const { refetch } = useAuth();
  const toValues = (person: SentPerson = user) => pick(person, sentPersonFields);
  const form = useRecordForm({
    onSaved: (stored, sent) => {
      showStored(form, toValues(stored), sent);
      notify("Changes saved.");
      // The page tells by itself when its user can't be read.
      refetch().catch(() => {});
    },
    record: user,
    requests,
    schema: PersonalSettingsFormSchema,
    toValues,
  });

  const { trigger } = form;
  useEffect(() => {
    // What can't be changed here may be wrong from the start.
    void trigger();
  }, [trigger]);

  const drawRow = (name: keyof SentPerson, label: string, isDisabled = false) => (
    <ControlledFormGroup
      label={label}
      name={name}
      render={({ field }) => (
        <Input
          {...field}
          controlled
          disabled={isDisabled}
          display="block"
          inputMode={name === "phone" ? "tel" : undefined}
          placeholder={name === "phone" ? "(555) 555-0100" : undefined}
          type={name === "email" ? "email" : "text"}
        />
      )}
    />
  );
  return (
    <SettingsForm disabledUntilValid form={form}>
      {drawRow("firstName", "First name")}
      {drawRow("lastName", "Last name")}
      {drawRow("email", "Email", true)}
      {drawRow("phone", "Phone", isPhoneKnown(user))}
    </SettingsForm>
  );
};
