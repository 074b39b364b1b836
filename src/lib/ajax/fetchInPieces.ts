/** In milliseconds. A page that is busy for longer feels stuck. */
const LONGEST_PIECE = 10;

/** Lets the page answer its user. Timers would wait longer each time. */
const breathe = () =>
  new Promise<void>((resolve) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => {
      port1.close();
      resolve();
    };
    port2.postMessage(null);
  });

const readInPieces = async (body: ReadableStream<Uint8Array>): Promise<string> => {
  let start = performance.now();
  const restInTime = async () => {
    if (performance.now() - start < LONGEST_PIECE) return;
    await breathe();
    start = performance.now();
  };

  const reader = body.getReader();
  const decoder = new TextDecoder();
  const pieces: string[] = [];
  for (;;) {
    const { done, value } = await reader.read();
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
  const response = await fetch(...request);
  const { body } = response;
  if (body) response.text = () => readInPieces(body);
  return response;
};
