/** Some servers answer a change that they didn't make with status 200. */
export const isDeclined = (answer: unknown): boolean => {
  const { errors, ok } = Object(answer);
  return ok === false || (Array.isArray(errors) && errors.length > 0);
};
