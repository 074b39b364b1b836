/**
 * The status by which a server has declined, whichever client has asked. A GraphQL answer carries it in
 * its errors.
 */
export const statusOf = (error: unknown): number | undefined => {
  const { errors, status, statusCode } = Object(error);
  return statusCode ?? status ?? Object(Object(errors?.[0]).extensions).status;
};
