import { FileAttachmentsAdapter } from "@/components/ro-ru/attachments";
import { Select, TextArea } from "@/components/ro-ru/choice";
import { demandValue, Form, FormGroup } from "@/components/ro-ru/form";
import { Input } from "@/components/ro-ru/input";
import { useAuth } from "@/context/auth";

export interface PersonValues {
  /** A new person has none. */
  id?: number;
  firstName?: string;
  lastName?: string;
  email?: string;
  role?: string;
  notes?: string | null;
  /** A picture, by its id in the file service. */
  icon?: string | null;
}

interface PersonFormProps {
  person: PersonValues;
  canChangeRole: boolean;
  /** Name, address, notes and photo. */
  canChangeValues: boolean;
  /** Nobody gets more rights without one, so it can be added for others too. */
  isEmailMissing: boolean;
  /** The address was refused, as it can't be one. */
  isEmailWrong: boolean;
  onChange: (changes: PersonValues) => void;
  /** Hears when a photo is on its way, and when it has arrived. */
  onUploading: (isUploading: boolean) => void;
}

const texts = { email: "Email", firstName: "First name", lastName: "Last name" } as const;

/** Who somebody is, and what they may do on the farm. */
export const PersonForm = ({
  person,
  canChangeRole,
  canChangeValues,
  isEmailMissing,
  isEmailWrong,
  onChange,
  onUploading,
}: PersonFormProps) => {
  const { currentUser } = useAuth();
  const roles = [
    { label: "Admin", value: "admin", disabled: currentUser?.role !== "admin" },
    { label: "Manager", value: "manager" },
    { label: "Contributor", value: "contributor" },
    { label: "No access", value: "no_access" },
  ];

  const renderText = (name: keyof typeof texts) => (
    <FormGroup
      error={name === "email" && isEmailWrong && "Email must be a valid email"}
      label={texts[name]}
      obstacle={
        !(name === "email" && person.role === "no_access") &&
        demandValue(texts[name], person[name]?.trim())
      }
    >
      <Input
        disabled={!(canChangeValues || (name === "email" && isEmailMissing))}
        display="block"
        name={name}
        onChange={({ target }) => onChange({ [name]: target.value })}
        type={name === "email" ? "email" : "text"}
        value={person[name]}
      />
    </FormGroup>
  );
  return (
    <Form layout="flow-horizontal">
      {renderText("firstName")}
      {renderText("lastName")}
      {renderText("email")}
      <FormGroup label="Role">
        <Select
          block
          disabled={!canChangeRole}
          name="role"
          onChange={({ target }) => onChange({ role: target.value })}
          options={roles}
          value={person.role}
        />
      </FormGroup>
      <FormGroup label="Notes (optional)" stretch>
        <TextArea
          defaultValue={person.notes ?? ""}
          disabled={!canChangeValues}
          name="notes"
          onChange={({ target }) => onChange({ notes: target.value })}
        />
      </FormGroup>
      {canChangeValues && (
        <FormGroup label="Photo (optional)" stretch>
          <FileAttachmentsAdapter
            accept="image/*"
            files={person.icon ? [{ filepickerId: person.icon }] : []}
            maxFiles={1}
            onChange={([file]) => onChange({ icon: file?.filepickerId ?? null })}
            onUploading={onUploading}
          />
        </FormGroup>
      )}
    </Form>
  );
};
