/*
 * Feeds `fetchInPieces` hand-made bodies through a replaced global `fetch`, one that trickles in
 * and one that breaks, and checks what `text()` gives back.
 */
import { expect, it, vi } from "vitest";
import { fetchInPieces } from "./fetchInPieces";

it("puts an answer together that comes slowly and is cut within a letter", async () => {
  const text = "Field “Søndre Åker” · 80 ac";
  const bytes = new TextEncoder().encode(text);
  const body = new ReadableStream({
    start: async (controller) => {
      for (const byte of bytes) {
        // A curly quote takes three bytes in UTF-8 and “ø” takes two, so letters arrive split.
        // Only a decoder that keeps its state between pieces can restore them.
        controller.enqueue(Uint8Array.of(byte));
        await new Promise((resolve) => setTimeout(resolve, 1));
      }
      controller.close();
    },
  });
  vi.spyOn(globalThis, "fetch").mockResolvedValue(new Response(body));
  const response = await fetchInPieces("/");
  expect(await response.text()).toBe(text);
});

it("tells its caller alone that the page has left while the answer came", async () => {
  const reason = new DOMException("left", "AbortError");
  const body = new ReadableStream({ start: (stream) => stream.error(reason) });
  vi.stubGlobal("fetch", async () => new Response(body));
  const response = await fetchInPieces("/");
  await expect(response.text()).rejects.toBe(reason);
});
