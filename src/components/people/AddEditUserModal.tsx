import { useState } from "react";
import { CancelButton } from "@/components/ro-ru/button";
import { SaveButton } from "@/components/ro-ru/form";
import { CloseX } from "@/components/ro-ru/icon";
import { Modal, ModalBody, ModalFooter, ModalHeader, ModalTitle } from "@/components/ro-ru/modal";
import { Cluster } from "@/components/ro-ru/page";
import { useDraftGuard } from "@/components/ro-ru/record-form";
import { WarningBanner } from "@/components/warning-banner";
import { API_VERSION, fetchInTime } from "@/lib/ajax";
import { NotSavedError } from "@/lib/saving";
import { isEmail } from "@/lib/validation";
import { PersonForm, type PersonValues } from "./PersonForm";
import { TakenEmail } from "./TakenEmail";

interface AddEditUserModalProps {
  /** The person to start from. */
  data: PersonValues;
  isNew: boolean;
  /** The person is the signed-in user. */
  isEditingSelf: boolean;
  /** Ends a save that is still under way when the user leaves the page. */
  giveUp: () => void;
  onCancel: () => void;
  /** Gets what the form holds, and closes it. The form waits, and stays when the person is not saved. */
  onSave: (person: PersonValues) => Promise<unknown>;
}

const isComplete = ({ email, firstName, lastName, role }: PersonValues) => {
  const required = [firstName, lastName, role];
  if (role !== "no_access") required.push(email);
  return required.every((value) => value?.trim());
};

/** The server finds nobody by a free address. Without an answer it counts as taken. */
const isTaken = async (email = "") => {
  try {
    const { ok } = await fetchInTime(`/${API_VERSION}/lookup/enterprise`, {
      body: JSON.stringify({ email }),
      cache: "no-store",
      headers: { "Content-Type": "application/json" },
      method: "POST",
    });
    return ok;
  } catch {
    return true;
  }
};

/** Adds a person to the farm, or edits one. Others than the user can only get another role. */
export const AddEditUserModal = ({
  data,
  isNew,
  isEditingSelf,
  giveUp,
  onCancel,
  onSave,
}: AddEditUserModalProps) => {
  const [person, setPerson] = useState(data);
  useDraftGuard(person, giveUp);
  /** A try whose answer was lost may have taken it for this very person. */
  const [freeEmail, setFreeEmail] = useState<string>();
  const [isSaving, setSaving] = useState(false);
  const [isUploading, setUploading] = useState(false);
  /** Why the address was refused. */
  const [emailFault, setEmailFault] = useState<"taken" | "wrong">();
  const text = isNew ? "Add person" : "Edit person";

  const change = (changes: PersonValues) => {
    if ("email" in changes) setEmailFault(undefined);
    setPerson((current) => ({ ...current, ...changes }));
  };

  const hasFreeEmail = async () => {
    const isKnown = !isNew && person.email === data.email;
    if (isKnown || person.role === "no_access" || person.email === freeEmail) return true;
    const isFree = !(await isTaken(person.email));
    if (isFree) setFreeEmail(person.email);
    setEmailFault(isFree ? undefined : "taken");
    return isFree;
  };

  const save = async () => {
    const email = person.email?.trim();
    if (email && !isEmail(email)) return setEmailFault("wrong");
    setSaving(true);
    try {
      if (await hasFreeEmail()) await onSave(person);
    } catch (error) {
      // The user has been told.
      if (!(error instanceof NotSavedError)) throw error;
    } finally {
      setSaving(false);
    }
  };

  return (
    <Modal width={600}>
      <ModalHeader>
        <ModalTitle>{text}</ModalTitle>
        <CloseX onClick={onCancel} />
      </ModalHeader>
      <ModalBody isSaving={isSaving}>
        {emailFault === "taken" && (
          <div role="alert" style={{ marginBottom: "1rem" }}>
            <WarningBanner message={<TakenEmail />} />
          </div>
        )}
        <PersonForm
          canChangeRole={!isEditingSelf}
          canChangeValues={isNew || isEditingSelf}
          isEmailMissing={!data.email}
          isEmailWrong={emailFault === "wrong"}
          onChange={change}
          onUploading={setUploading}
          person={person}
        />
      </ModalBody>
      <ModalFooter>
        <Cluster end>
          <CancelButton onClick={onCancel} />
          <SaveButton
            disabled={isSaving || isUploading}
            isIncomplete={!isComplete(person)}
            loading={isSaving}
            onClick={save}
          >
            {isNew ? "Add person" : "Save"}
          </SaveButton>
        </Cluster>
      </ModalFooter>
    </Modal>
  );
};
