/*
 * Sends a request to the REST API: a bare address becomes settings, the headers are merged, the
 * version goes before the path, and `send` does the rest. A failure with status 500 is reported
 * first; each failure is then thrown on unchanged.
 */
import { captureMessage } from "@/lib/errors/report";
import { FailedRequestError } from "./FailedRequestError";
import { mergeHeaders } from "./mergeHeaders";
import type { RequestSettings } from "./RequestSettings";
import { send } from "./send";

export const API_VERSION = "v2.0";

const reportServerError = (request: RequestSettings, error: unknown) => {
  if (!(error instanceof FailedRequestError) || error.status !== 500) return;
  captureMessage(`Bad request to ${request.url.split("?")[0]}`, {
    extra: {
      payload: request,
      status: `${error.status} ${error.statusText}`,
      response: error.responseText,
    },
  });
};

/** Asks a REST resource; rejects with a `FailedRequestError`. */
export const ajax = async <Answer = unknown>(
  payload: string | RequestSettings,
): Promise<Answer> => {
  const given = typeof payload === "string" ? { url: payload } : payload;
  const request = {
    ...given,
    headers: mergeHeaders(given.headers),
    url: given.noVersion ? given.url : `/${API_VERSION}${given.url}`,
  };
  try {
    // The `await` matters: without it a rejection would bypass the `catch`, and no server error
    // would be reported.
    return await send(request);
  } catch (error) {
    reportServerError(request, error);
    throw error;
  }
};

ajax.API_VERSION = API_VERSION;
