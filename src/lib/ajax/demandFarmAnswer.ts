/**
 * The farm's server answers in JSON, or with nothing. All else comes from something on the way, as a
 * gateway in maintenance or the sign-in of a public network: nobody knows then what became of the request.
 */
export const demandFarmAnswer = async (response: Response): Promise<Response> => {
  const type = response.headers?.get("Content-Type");
  if (!response.ok || !type || type.includes("json")) return response;
  if (!(await response.clone().text())) return response;
  throw new TypeError(`Not the server answered, but something on the way: ${type}`);
};
