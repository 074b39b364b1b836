import type { Session } from "@/context/auth";

/** The names of whoever is signed in, as far as they are known. */
export const getName = (user: Session["currentUser"]) => {
  const firstName = user?.firstName || "User";
  const lastName = user?.lastName || "Name";
  return { fullName: `${firstName} ${lastName}`, initials: `${firstName[0]} ${lastName[0]}` };
};
