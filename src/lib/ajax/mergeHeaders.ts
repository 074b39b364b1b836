import { settings } from "@/lib/settings";

/** The given headers and those that tell the server which client asks. */
export const mergeHeaders = (headers: Record<string, string> = {}): Record<string, string> => ({
  ...headers,
  "X-Client-Name": "Web",
  ...(settings.clientVersion && { "X-Client-Version": settings.clientVersion }),
});
