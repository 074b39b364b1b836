/*
 * Runs the real Segment client against a faked `fetch` and reads what it would have sent.
 * `fakeService` has to be in place before `openSegment`, which loads the settings first.
 */
import { expect, it, vi } from "vitest";
import { openSegment } from "./segment";

/** Answers the service's settings and keeps what is sent to it. */
const fakeService = () => {
  const sent: { event?: string; name?: string; properties?: object; context: object }[] = [];
  vi.spyOn(window, "fetch").mockImplementation(async (input, init) => {
    // Only the request for settings is answered with them; the body of any other is kept as a sent
    // event.
    if (String(input).endsWith("/settings")) {
      return Response.json({ integrations: { "Segment.io": { apiKey: "key" } }, plan: {} });
    }
    sent.push(JSON.parse(String(init?.body)));
    return Response.json({ success: true });
  });
  return sent;
};

it("sends events through the service's own client, without the secrets of the page's address", async () => {
  const sent = fakeService();
  // The secret stands in both the query and the fragment, since the client adds the page's address
  // to events by itself.
  window.history.replaceState(null, "", "/?token=one-time#invite?token=one-time");
  const segment = await openSegment("key");
  segment.page("Invite", { path: "#invite" });
  segment.track("Login", { outcome: "success" });

  await vi.waitFor(() => expect(sent).toHaveLength(2));
  expect(sent[0]).toMatchObject({ name: "Invite", properties: { path: "#invite" } });
  expect(sent[1]).toMatchObject({ event: "Login", properties: { outcome: "success" } });
  expect(JSON.stringify(sent)).not.toContain("one-time");
});
