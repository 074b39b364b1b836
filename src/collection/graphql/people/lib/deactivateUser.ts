/** Deletes a user's account for good. */
export const deactivateUser = async (userId: number): Promise<void> => {
  const response = await fetch(`/v2.0/users/${userId}/delete`, {
    method: "DELETE",
    headers: { "Content-Type": "application/json" },
    cache: "no-store",
  });
  // An HTTP error doesn't make fetch reject, so it is thrown here; otherwise `retry` would take it
  // for a success.
  if (!response.ok) throw new Error(`Unable to delete user ${userId}`);
};
