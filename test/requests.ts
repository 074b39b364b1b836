/** Sends JSON to the farm, from a page that may be signed in. */
export const sendJson = (path: string, body: unknown, method = "POST") =>
  fetch(`/v2.0${path}`, {
    method,
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify(body),
  });

/** The farm's answer to a GraphQL query or mutation, with the response's status. */
export const ask = async (query: string, variables = {}, endpoint = "grain-marketing") => {
  const response = await sendJson(`/${endpoint}/graphql`, { query, variables });
  return { status: response.status, ...(await response.json()) };
};
