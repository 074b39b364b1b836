/** What is wrong with the fields of a change that the server has refused: the reasons, by the fields' names. */
export const readFieldFaults = (failure: unknown): Record<string, string> => {
  const { extensions } = Object(Object(failure).errors?.[0]);
  return Object(Object(extensions).fields);
};
