/** A session request: plain JSON on the page's own origin, without the headers of the data clients. */
export const postJson = (path: string, body: object, cache?: RequestCache): Promise<Response> =>
  fetch(`/v2.0/users/${path}`, {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify(body),
    cache,
  });
