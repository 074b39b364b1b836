/*
 * Draws the sections for the signed-in user's details, password and account. The user comes from
 * the auth context and is passed down to the sections that need it.
 */
import { useAuth } from "@/context/auth";
import { Section } from "../Section";
import { DeactivateUserButton } from "./DeactivateUserButton";
import { PasswordChangeForm } from "./PasswordChangeForm";
import { PersonalInformationForm } from "./PersonalInformationForm";

/** The signed-in person's own account. */
export const PersonalSettings = () => {
  const { currentUser } = useAuth();
  // Nothing is drawn while there is no user, so the sections below can count on one.
  return (
    currentUser && (
      <>
        <Section title="Personal Information">
          <PersonalInformationForm user={currentUser} />
        </Section>
        <Section title="Change Password">
          <PasswordChangeForm />
        </Section>
        <Section title="Manage Account">
          <DeactivateUserButton user={currentUser} />
        </Section>
      </>
    )
  );
};
