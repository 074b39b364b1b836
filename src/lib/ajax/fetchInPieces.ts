import { startLongWork } from "../longWork";
import { fetchInTime, hearInTime } from "./fetchInTime";

const readInPieces = async (body: ReadableStream<Uint8Array>): Promise<string> => {
  const restInTime = startLongWork();
  const reader = body.getReader();
  const decoder = new TextDecoder();
  const pieces: string[] = [];
  /** A dead connection would stand in the way of others. */
  const cutOff = (failure: unknown) => {
    // What the sender has ended can't be cancelled any more.
    reader.cancel().catch(() => {});
    throw failure;
  };
  for (;;) {
    const { done, value } = await hearInTime(reader.read()).catch(cutOff);
    pieces.push(decoder.decode(value, { stream: !done }));
    await restInTime();
    if (done) break;
  }
  const text = pieces.join("");
  // Whoever gets a long text is busy with it for a while.
  await restInTime();
  return text;
};

/** Reads a long answer in pieces: browsers block the page while they read its text in one go. */
export const fetchInPieces: typeof fetch = async (...request) => {
  const response = await fetchInTime(...request);
  const { body } = response;
  if (body) response.text = () => readInPieces(body);
  return response;
};
