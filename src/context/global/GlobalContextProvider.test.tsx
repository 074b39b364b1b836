import { openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { act, screen } from "@testing-library/react";
import { useEffect } from "react";
import { expect, it, vi } from "vitest";
import { useAuth } from "@/context/auth";
import { useReleaseFeature } from "@/hooks";
import { setLocalFlags } from "@/lib/flags";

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
      <button type="button" onClick={() => refetch()}>
        Ask again
      </button>
    </>
  );
};

it("shows the spinner until the session and the flags are known", async () => {
  const farm = await openFarm();
  const release = farm.hold("GET /v2.0/users/me");
  renderScreen(<Person />, { flags: { "announcement-banner": "rain" } });
  expect(screen.getByText("Loading...")).toBeDefined();
  expect(screen.queryByText(/Hello/)).toBeNull();

  release();
  expect(await screen.findByText("Hello visitor, banner: rain")).toBeDefined();
  act(() => setLocalFlags({}));
  expect(screen.getByText("Hello visitor, banner: undefined")).toBeDefined();
});

it("keeps the page when only the person's last sign-in changed", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const { user } = renderScreen(<Person />);
  await screen.findByText(/Hello \w+ \w+/);
  mounted.mockClear();

  await farm.signIn();
  await user.click(screen.getByRole("button", { name: "Ask again" }));
  expect(await screen.findByText(/Hello \w+ \w+/)).toBeDefined();
  expect(mounted).not.toHaveBeenCalled();
});
