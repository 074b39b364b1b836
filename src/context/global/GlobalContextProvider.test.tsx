/*
 * Renders a small screen in the app's providers against a simulated server and checks what the
 * user sees while the session, the flags or the styles change. Person shows the user and one flag,
 * and reports its own mounting, which is how the tests notice that the page was thrown away.
 * Requests are held and released by hand, so that a test can look at the state in between.
 */
import styled from "@emotion/styled";
import { openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { act, screen } from "@testing-library/react";
import { useEffect } from "react";
import { expect, it, vi } from "vitest";
import { defaultCache } from "@/collection/graphql/cache";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { authentication, useAuth } from "@/context/auth";
import { useReleaseFeature } from "@/hooks";
import { setLocalFlags } from "@/lib/flags";

/**
 * Called from an effect without dependencies, so once per mount and not on a rerender.
 */
const mounted = vi.fn();

const Person = () => {
  const { currentUser, refetch } = useAuth();
  const banner = useReleaseFeature("announcement-banner");
  useEffect(() => {
    mounted();
  }, []);
  return (
    <>
      <p>
        {currentUser ? `Hello ${currentUser.name}` : "Hello visitor"}, banner: {String(banner)}
      </p>
      <p>Last here {currentUser?.lastLogin}</p>
      <button type="button" onClick={() => refetch()}>
        Ask again
      </button>
    </>
  );
};

it("shows the spinner until the session and the flags are known", async () => {
  const farm = await openFarm();
  // The answer about the user is held, so the session stays "loading" and LaunchDarklyProvider
  // shows its placeholder instead of Person.
  const release = farm.hold("GET /v2.0/users/me");
  renderScreen(<Person />, { flags: { "announcement-banner": "rain" } });
  expect(screen.getByText("Loading...")).toBeDefined();
  expect(screen.queryByText(/Hello/)).toBeNull();

  release();
  expect(await screen.findByText("Hello visitor, banner: rain")).toBeDefined();
  act(() => setLocalFlags({}));
  expect(screen.getByText("Hello visitor, banner: undefined")).toBeDefined();
});

// The rows differ for the flags: getFlagUser leaves lastLogin out but passes the name on, so the
// second row also changes the user given to openFlagClient.
it.each([
  ["a later sign-in", { lastLogin: "2030-01-01T00:00:00Z" }],
  ["another name", { lastName: "Newname" }],
])("keeps the page, with all that is typed in it, when the user has %s", async (_, changes) => {
  const farm = await openFarm();
  await farm.signIn();
  const { user } = renderScreen(<Person />);
  await screen.findByText(/Hello \w+ \w+/);
  // The first mount is expected. From here a single call means that Person was unmounted and what
  // was typed is lost.
  mounted.mockClear();

  const { id } = farm.records().list("Person", { role: "admin" })[0] ?? {};
  farm.records().update("Person", id, changes);
  await user.click(screen.getByRole("button", { name: "Ask again" }));
  const [changed] = Object.values(changes);
  expect(await screen.findByText(new RegExp(changed))).toBeDefined();
  expect(mounted).not.toHaveBeenCalled();
});

it("keeps the page while the user is asked for again, whatever changes meanwhile", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const { user } = renderScreen(<Person />);
  await screen.findByText(/Hello \w+ \w+/);
  mounted.mockClear();

  const answer = farm.hold("GET /v2.0/users/me");
  await user.click(screen.getByRole("button", { name: "Ask again" }));
  // Without a fetch policy the cache may answer, so this resolves although the request is held.
  const { data } = await authentication();
  act(() => {
    const id = defaultCache.identify({ ...data?.currentUser });
    defaultCache.modify({ id, fields: { lastLogin: () => "2030-01-01T00:00:00Z" } });
  });
  const answerAgain = farm.hold("GET /v2.0/users/me");
  await user.click(screen.getByRole("button", { name: "Ask again" }));
  // Only the first of two overlapping questions is answered. useAuthContext must not report
  // "loading" now, because it has data already.
  answer();
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(screen.queryByText("Loading...")).toBeNull();
  answerAgain();
  expect(mounted).not.toHaveBeenCalled();
});

const Box = styled.div({ color: "red" });

it("lets a rule given to a styled component win, whichever came to the page first", async () => {
  await openFarm();
  // The blue rule is made before Box first renders. Between equally specific rules CSS prefers the
  // later one, so order alone would favour red.
  const className = kitStyleSheet.css({ color: "blue" });
  renderScreen(<Box className={className}>Styled</Box>);
  expect(getComputedStyle(await screen.findByText("Styled")).color).toBe("rgb(0, 0, 255)");
});
