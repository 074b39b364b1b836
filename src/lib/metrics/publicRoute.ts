import { maskText } from "@/lib/secrets";

/** The address's fragment as others may see it: one-time secrets stay here. */
export const publicRoute = (hash: string): string => {
  if (/^#\/*password\/reset\/./.test(hash)) return "#password/reset/:token";
  return /^#\/*invite/.test(hash) ? "#invite" : maskText(hash);
};
