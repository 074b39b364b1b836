/** "." and ".." would lead out of their folder. */
const isSegment = (id: string) => id !== "" && id !== "." && id !== "..";

/** The route that an address from outside stands for: an old one below "/app/", or an old activity's. */
export const translateUrl = (url: URL): URL => {
  const translated = new URL(url);
  translated.pathname = url.pathname.replace(/^\/app\/+/, "/");

  const id = url.searchParams.get("id");
  if (translated.pathname === "/activity" && id !== null && isSegment(id)) {
    translated.pathname = `/activity/${encodeURIComponent(id)}`;
    translated.searchParams.delete("id");
  }
  return translated;
};
