/*
 * Joins the form for one person with the saving of that person. An id marks a stored person, and
 * without one the dialog adds somebody new. On saving, the form's values pass through toInput,
 * which works out the access flags from the role, and the stored result goes to onSaved.
 */
import type { LegacyPersonFragment } from "@/collection/graphql/generated";
import { LegacyPersonSchema, preparePersonRequests } from "@/collection/graphql/people";
import { AddEditUserModal, type PersonValues } from "@/components/people";
import { useAuth } from "@/context/auth";
import { useSaving } from "@/hooks/useSaving";

interface PersonDialogProps {
  /** A stored person, or what a new one starts with. */
  person: LegacyPersonFragment | PersonValues;
  onClose: () => void;
  onSaved: (person: LegacyPersonFragment) => void;
}

const requests = preparePersonRequests("Unable to add person");

const isStored = (person: PersonDialogProps["person"]): person is LegacyPersonFragment =>
  person.id !== undefined;

/** What follows from the role is told anew each time. */
const toInput = (person: PersonValues) =>
  LegacyPersonSchema.cast(
    { ...person, enabled: person.role !== "no_access", isFinancial: person.role === "admin" },
    { assert: false, stripUnknown: true },
  );

/** Adds a person to the farm, or changes one. */
export const PersonDialog = ({ onClose, onSaved, person }: PersonDialogProps) => {
  // The id is compared with the user's after a test for undefined, since a new person's missing id
  // would otherwise equal that of an absent user.
  const { currentUser } = useAuth();
  const { giveUp, save } = useSaving({
    record: isStored(person) ? person : undefined,
    requests,
    // Without a stored record the form falls back on the values the dialog was opened with.
    toValues: (stored?: LegacyPersonFragment): PersonValues => stored ?? person,
  });
  const cancel = () => {
    giveUp();
    onClose();
  };
  return (
    <AddEditUserModal
      data={person}
      giveUp={giveUp}
      isEditingSelf={person.id !== undefined && person.id === currentUser?.id}
      isNew={!isStored(person)}
      onCancel={cancel}
      onSave={async (values) => onSaved(await save(values, toInput))}
    />
  );
};
