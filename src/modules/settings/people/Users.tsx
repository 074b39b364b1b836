/*
 * Lists the farm's people by role and runs the dialogs for adding, changing and inviting them. Two
 * pieces of state drive the dialogs: the person being edited and the person just invited. Opening
 * the first clears the second, and a finished save closes the first and may set the second, so
 * they take turns on the screen.
 */
import { useState } from "react";
import type { LegacyPersonFragment } from "@/collection/graphql/generated";
import { getAllPeople } from "@/collection/graphql/people";
import { useReading } from "@/collection/graphql/useReading";
import type { PersonValues } from "@/components/people";
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { ReadingView } from "@/components/ro-ru/feedback";
import { loadModal } from "@/components/ro-ru/modal";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useAuth } from "@/context/auth";
import { usePermissions } from "@/hooks";
import { notify } from "@/lib/channel";
import { InviteSuccess } from "./InviteSuccess";
import { personRoles } from "./personRoles";
import { UserSettingsBrantwickZenthraBanner } from "./UserSettingsBrantwickZenthraBanner";
import { UserSettingsItem } from "./UserSettingsItem";

/**
 * The dynamic import lets a bundler keep the form's code apart from that of the page. The callback
 * picks the named export, as the module has no default one.
 */
const PersonDialog = loadModal(async () => (await import("./PersonDialog")).PersonDialog);

const { introduction } = kitStyleSheet.create({
  introduction: {
    alignItems: "center",
    display: "flex",
    gap: Spacing.regular,
    marginBottom: Spacing.xlarge,
  },
});

const Introduction = () => (
  <header className={kitStyleSheet.css(introduction)}>
    <img alt="Invite people" height={80} src="/images/invite/people-icon.svg" width={83} />
    <div>
      <h2>Add people to your farm</h2>
      Use Graindel Zuvu to its fullest potential. Adding people to your farm can help you and your
      team collaborate easily and stay in sync.
    </div>
  </header>
);

/** Who works on the farm, and what each may do there. */
export const Users = () => {
  const { currentUser, refetch } = useAuth();
  const { canWrite } = usePermissions();
  // Either a stored person to change or a bare role for a new one; undefined means that the dialog
  // is closed.
  const [opened, setOpened] = useState<LegacyPersonFragment | PersonValues>();
  const [invited, setInvited] = useState<LegacyPersonFragment>();
  const canEdit = canWrite("access_control");
  // Changing admins takes more than the write right: the user has to be an admin too.
  const canEditAdmins = canEdit && currentUser?.role === "admin";

  // Also serves "Yes" after an invitation, which starts a new person with the role of the one just
  // invited.
  const open = (person: LegacyPersonFragment | PersonValues) => {
    setInvited(undefined);
    setOpened(person);
  };
  const finish = (saved: LegacyPersonFragment) => {
    // Looks at what was opened, not at what was saved, since a new person has an id too once
    // stored.
    const isNew = opened?.id === undefined;
    setOpened(undefined);
    notify("Person added/updated.");
    // A new contributor with an email brings up the invitation dialog. A new person with no access
    // or no email, or one who was merely changed, gets just the notice.
    if (isNew && saved.email && saved.role !== "no_access") setInvited(saved);
    // The page tells of its user by itself when that fails.
    if (saved.id === currentUser?.id) refetch().catch(() => {});
  };

  return (
    <>
      <Introduction />
      <UserSettingsBrantwickZenthraBanner />
      <ReadingView of={useReading(getAllPeople)} subject="Your people">
        {({ people }) =>
          personRoles.map(({ addText, role, ...texts }) => {
            // For a manager who may write access control, this is false in the admin group and
            // true in the other three.
            const canEditGroup = role === "admin" ? canEditAdmins : canEdit;
            return (
              <UserSettingsItem
                {...texts}
                addButton={
                  <Button
                    color="secondary"
                    disabled={role === "admin" && !canEditAdmins}
                    onClick={() => open({ role })}
                  >
                    {addText}
                  </Button>
                }
                canEdit={canEditGroup}
                key={role}
                onEditUser={open}
                users={people.filter((person) => person.role === role)}
              />
            );
          })
        }
      </ReadingView>
      {opened && (
        <PersonDialog onClose={() => setOpened(undefined)} onSaved={finish} person={opened} />
      )}
      {invited && (
        <InviteSuccess
          handleDoneClick={() => setInvited(undefined)}
          handleYesClick={() => open({ role: invited.role })}
          newEmail={invited.email}
        />
      )}
    </>
  );
};
