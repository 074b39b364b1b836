/** Tabs and years of one section: the way back from them leads nowhere else. */
const exceptions = [/^marketing\/\d{4}$/, /^prices\/(futures|local)$/i, /^settings\//i];

/** Whether the route is a page below a section's first one, from which phones lead back. */
export const shouldShowBackButton = (route: string): boolean => {
  const path = route.replace(/^\//, "");
  return path.includes("/") && !exceptions.some((exception) => exception.test(path));
};
