import { sendChange } from "@/lib/ajax";

/** A session request: plain JSON on the page's own origin. */
export const postJson = (path: string, body: object, cache?: RequestCache): Promise<Response> =>
  sendChange(`/v2.0/users/${path}`, {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify(body),
    cache,
  });
