/*
 * Leads from the button through the question to the deletion. Confirming starts the deletion and
 * hands its promise to the view that `App.end` is given, which then follows it to the end.
 */
import type { CurrentUser } from "@/collection/graphql/generated";
import { useAccountDeactivation } from "@/collection/graphql/people";
import { Button } from "@/components/ro-ru/button";
import { useBoolean } from "@/hooks";
import { AppInstance as App } from "@/layout/display";
import { AccountDeactivation } from "./AccountDeactivation";
import { AccountDeactivationModal } from "./AccountDeactivationModal";

interface DeactivateUserButtonProps {
  user: Pick<CurrentUser, "role">;
}

/** Deletes the user's account, and an administrator's with all others, once that is confirmed. */
export const DeactivateUserButton = ({ user: { role } }: DeactivateUserButtonProps) => {
  const [isAsking, { off, on }] = useBoolean();
  // The hook only prepares the function. It is called in the confirm handler, so a confirmation
  // starts one deletion, and the view keeps that one promise however often it is drawn.
  const deactivate = useAccountDeactivation();
  // Chooses the words of the modal and of the last page; `deactivate` is called without it.
  const isAdmin = role === "admin";
  return (
    <>
      <Button color="danger" hollow onClick={on}>
        Deactivate Account
      </Button>
      {isAsking && (
        <AccountDeactivationModal
          isAdmin={isAdmin}
          onClose={off}
          onConfirm={() =>
            App.end(<AccountDeactivation deletion={deactivate()} isAdmin={isAdmin} />)
          }
        />
      )}
    </>
  );
};
