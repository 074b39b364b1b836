import { demandFarmAnswer } from "./demandFarmAnswer";

/** A line on which nothing has moved for so long is dead. A slow one may take as long as it needs. */
export const longestStandstill = { time: 30_000 };

/**
 * Sends a file. `fetch` can't tell a slow line from a dead one: it hears nothing until the whole file
 * has arrived.
 */
export const sendFile = (
  address: string,
  headers: Record<string, string>,
  file: File,
): Promise<Response> =>
  new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    let timer: ReturnType<typeof setTimeout> | undefined;
    const wait = () => {
      clearTimeout(timer);
      timer = setTimeout(() => request.abort(), longestStandstill.time);
    };
    const fail = () => {
      clearTimeout(timer);
      reject(new TypeError("The file did not arrive"));
    };
    request.upload.onprogress = wait;
    request.onerror = fail;
    request.onabort = fail;
    request.onload = () => {
      clearTimeout(timer);
      const { responseText, status } = request;
      const headers = { "Content-Type": request.getResponseHeader("Content-Type") ?? "" };
      resolve(demandFarmAnswer(new Response(responseText, { headers, status })));
    };
    request.open("POST", address);
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    wait();
    request.send(file);
  });
