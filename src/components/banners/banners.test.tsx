/*
 * Checks the banners at two levels. The tables draw BannerMarkdown alone and compare its HTML, for
 * the allowed Markdown and for the written times. The later tests draw PrimaryBanner on a test
 * farm, feed it through flags, the connection or a signed-in advisor, and look at which banner
 * wins. The hooks around each test replace and restore globals, mocks and the clock.
 */
import { openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { act, render, screen, waitFor } from "@testing-library/react";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { setLocalFlags } from "@/lib/flags";
import { PrimaryBanner } from ".";
import { BannerMarkdown } from "./BannerMarkdown";

// useBannerHeight constructs a ResizeObserver when its effect runs. This one accepts the calls and
// never reports a size.
beforeEach(() => {
  vi.stubGlobal(
    "ResizeObserver",
    class {
      observe() {}
      disconnect() {}
    },
  );
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
  // Some tests fake Date or setTimeout, and a clock left faked would reach into the next test.
  vi.useRealTimers();
});

const draw = (message: string, config?: Record<string, unknown>) =>
  render(<BannerMarkdown message={message} config={config} />).container.innerHTML;

// Elements outside a, em, p and strong vanish, tags are dropped while the text between them stays,
// and an address with a refused scheme leaves just the link's text. In "10:30pm" the directive
// reader finds ":30pm", which writeTimes puts back. The directive with an href attribute is not
// plain, so it leaves a gap of two spaces.
it.each([
  ["Test", "<p>Test</p>"],
  [
    "**Bold** *Italic* [link text](link_route)",
    '<p><strong>Bold</strong> <em>Italic</em> <a href="link_route">link text</a></p>',
  ],
  ["<script>alert(1)</script>", "<p>alert(1)</p>"],
  ["Hi <b onclick=run()>you</b><img src=x onerror=run()>", "<p>Hi you</p>"],
  ["[run](javascript:alert(1))", "<p>run</p>"],
  ["[run](data:text/html,hi)", "<p>run</p>"],
  ["Closed from 10:30pm to 11:00pm", "<p>Closed from 10:30pm to 11:00pm</p>"],
  ["[call](tel:5550100142)", '<p><a href="tel:5550100142">call</a></p>'],
  ['Go :a[here]{href="javascript:run()"} now', "<p>Go  now</p>"],
  ["# Title\n\nText\n\n- one\n\n![x](y.png)`code`", "<p>Text</p>\n\n<p></p>"],
])("draws %j as %s", (message, html) => {
  expect(draw(message).trim()).toBe(html);
});

// Only a start 0 to 24 hours ahead goes without its day: 12 hours ahead gives "12:00am", 48 hours
// ahead adds the date, and so does a start 12 hours past. "soon" fails the pattern, while
// "2020-13-45" fits it but can't be parsed; both give an empty text.
it.each([
  ["2019-12-30T00:00:00", "2020-01-01T00:00:00", "12:00am on January 1st"],
  ["2019-12-31T12:00:00", "2020-01-01T00:00:00", "12:00am"],
  ["2020-01-01T12:00:00", "2020-01-01", "12:00am on January 1st"],
  ["2020-01-01T12:00:00", "soon", ""],
  ["2020-01-01T12:00:00", "2020-13-45", ""],
  ["2020-01-01T12:00:00", undefined, ""],
])("at %s tells the time %s as %j", (now, startTimestamp, text) => {
  // formatTimeUntil reads Date.now, so faking Date is enough and the timers stay real.
  vi.useFakeTimers({ toFake: ["Date"], now: new Date(now) });
  const message = "Away :time-until{configKey=startTimestamp}.";
  expect(draw(message, { startTimestamp })).toBe(`<p>Away ${text}.</p>`);
});

/**
 * The lower number is the more urgent, so maintenance with 1 goes before this one with 2.
 */
const announcement = { id: "a", message: "New reports.", priority: 2, dismissKey: "closedReports" };
const maintenance = { id: "m", message: "Back at noon.", priority: 1 };

it("shows the most urgent banner, and the next after a change", async () => {
  await openFarm();
  renderScreen(<PrimaryBanner />, {
    flags: { "announcement-banner": announcement, "maintenance-mode": maintenance },
  });
  await screen.findByText("Back at noon.");
  // Maintenance has no dismissKey, so it gets no close button.
  expect(screen.queryByRole("button", { name: "Close" })).toBeNull();
  expect(document.body.classList.contains("withPrimaryBanner")).toBe(true);

  // The text "on" is no banner, so maintenance drops out of the candidates and the announcement
  // follows.
  act(() => setLocalFlags({ "announcement-banner": announcement, "maintenance-mode": "on" }));
  await screen.findByText("New reports.");
  // A message that is a number is refused too. With no candidate left, the class on the body has
  // to go as well.
  act(() => setLocalFlags({ "announcement-banner": { id: "a", message: 5 } }));
  expect(screen.queryByText("New reports.")).toBeNull();
  expect(document.body.classList.contains("withPrimaryBanner")).toBe(false);
});

it("says after five seconds that the connection is gone, and no longer than that", async () => {
  await openFarm();
  renderScreen(<PrimaryBanner />, { flags: { "maintenance-mode": maintenance } });
  await screen.findByText("Back at noon.");
  // Faked only after the first banner is found, so that this wait runs in real time; the queries
  // below are synchronous.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  // The event alone would not change navigator.onLine, so the property is mocked first and the
  // event sent after it.
  const setOnline = (isOnline: boolean) => {
    vi.spyOn(navigator, "onLine", "get").mockReturnValue(isOnline);
    act(() => {
      window.dispatchEvent(new Event(isOnline ? "online" : "offline"));
    });
  };
  setOnline(false);
  act(() => vi.advanceTimersByTime(4900));
  expect(screen.queryByText(/currently offline/)).toBeNull();
  // 4900 ms plus 200 ms makes 5100 ms, just past the five seconds.
  act(() => vi.advanceTimersByTime(200));
  expect(screen.getByText(/currently offline/)).toBeDefined();
  // No time is advanced here: the return of the connection has to show at once.
  setOnline(true);
  expect(screen.queryByText(/currently offline/)).toBeNull();
});

it("remembers on the server that a banner was closed", async () => {
  const farm = await openFarm();
  // DismissibleBanner reads the settings only for a current user.
  await farm.signIn();
  const flags = { "announcement-banner": announcement };
  const { user } = renderScreen(<PrimaryBanner />, { flags });
  await screen.findByText("New reports.");
  await user.click(screen.getByRole("button", { name: "Close" }));
  await waitFor(() => expect(screen.queryByText("New reports.")).toBeNull());
  // The banner can vanish before the save arrives, so the stored record is awaited separately.
  await waitFor(() =>
    expect(farm.records().list("PersonalConfig")[0]?.values).toMatchObject({ closedReports: true }),
  );
});

const programme = {
  ...{ id: "ORVANTA", isEnabled: true, name: "Orvanta", programName: "Advice" },
  ...{ nav: { tabTitle: "Home" }, urls: { customerManagement: "https://advisor.example.com/a" } },
};

// Without a configured address the link is relative to the site; otherwise "/customers" is
// appended to it.
it.each([
  [undefined, "/customers"],
  [programme, "https://advisor.example.com/a/customers"],
])(
  "tells an advisor whose farm is open, whatever signs the name holds",
  async (config, address) => {
    const farm = await openFarm();
    await farm.signIn("marketing_advisor");
    const [oldest] = farm.records().list("Person", { role: "admin" });
    // Holds a link, a tag, a directive and emphasis, all to be drawn as text. It has single spaces
    // only, since escapeMarkdown would shorten longer runs.
    const name = "[Ann](//evil.example) <b> :a *x* & Sons";
    farm.records().update("Person", oldest?.id, { firstName: name, lastName: "", name });
    renderScreen(<PrimaryBanner />, { flags: { "zuvu-advisor-config": config } });
    const link = await screen.findByRole("link", { name: "Return to Customer List" });
    await waitFor(() => expect(link.getAttribute("href")).toBe(address));
    // Until the people are loaded the banner names "--", so the text has to be awaited.
    await waitFor(() =>
      expect(link.parentElement?.textContent).toBe(
        `Viewing User: ${name} • Return to Customer List`,
      ),
    );
    // A second link would mean that the one in the name was drawn as Markdown.
    expect(screen.getAllByRole("link")).toHaveLength(1);
  },
);
