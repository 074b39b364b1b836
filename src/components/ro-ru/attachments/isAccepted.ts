/** Whether a file is of one of these kinds, such as "image/*", "application/zip" or ".zip". */
export const isAccepted = ({ name, type }: File, accept: readonly string[]): boolean => {
  const fits = (kind: string) => {
    if (kind.startsWith(".")) return name.toLowerCase().endsWith(kind.toLowerCase());
    return kind.endsWith("/*") ? type.startsWith(kind.slice(0, -1)) : type === kind;
  };
  return !accept.length || accept.some(fits);
};
