/*
 * Drives the login and password-reset screens by labels, buttons and key presses, against a test
 * farm that records requests. Each test renders a screen, waits for its first field or text, then
 * checks the DOM, a recorded request or a spied metric. The farm is opened before any rendering,
 * and the spies are undone after each test so that none reaches the next.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { LOGIN_FORGOT_PASSWORD_PRESS, LOGIN_LOGIN } from "@/lib/metrics";
import { Login, PasswordResetToken } from "./index";

let farm: Farm;

beforeEach(async () => {
  farm = await openFarm();
});
afterEach(() => {
  vi.restoreAllMocks();
});

it("sends the address without blanks around it, the password as typed, and counts the failure", async () => {
  const track = vi.spyOn(LOGIN_LOGIN, "track").mockReturnValue(undefined);
  const { user } = renderScreen(<Login />);
  await user.type(await screen.findByLabelText("Email"), " ruth@example.com ");
  await user.type(screen.getByLabelText("Password"), " wrong {Enter}");

  await screen.findByText(/^Sorry, we couldn't log you in/);
  const login = farm.requests.find(({ operation }) => operation === "POST /v2.0/users/login");
  // Only the address is trimmed: the password keeps the blank on either side of it, since blanks
  // may belong to a password.
  expect(login?.body).toEqual({ email: "ruth@example.com", password: " wrong " });
  expect(track.mock.calls).toEqual([[{ email: "ruth@example.com", outcome: "failure" }]]);
});

// The password stays empty, because the login validates nothing but the address before it sends.
// The answer is held back until release is called, which leaves time to see the disabled controls.
it("holds the form still while a request is out", async () => {
  const release = farm.hold("POST /v2.0/users/login");
  const { user } = renderScreen(<Login />);
  await user.type(await screen.findByLabelText("Email"), "ruth@example.com{Enter}");
  expect(screen.getByLabelText("Email")).toHaveProperty("disabled", true);
  expect(screen.getByRole("button", { name: "Sign in" })).toHaveProperty("disabled", true);
  expect(screen.queryByRole("button", { name: "Show password" })).toBeNull();
  release();
  await screen.findByText(/^Sorry/);
  expect(screen.getByLabelText("Email")).toHaveProperty("disabled", false);
});

it("counts who forgot the password", async () => {
  const track = vi.spyOn(LOGIN_FORGOT_PASSWORD_PRESS, "track").mockReturnValue(undefined);
  const { user } = renderScreen(<Login />);
  await user.click(await screen.findByText("Did you forget your password?"));
  expect(track).toHaveBeenCalledOnce();
});

// Typing clears the error of a failed request, but not the message about the missing token, so the
// button stays disabled.
it("can't be used without the token of a link, whatever is typed", async () => {
  const { user } = renderScreen(<PasswordResetToken />);
  await user.type(await screen.findByLabelText("New Password"), "long enough");
  expect(screen.getByRole("alert").textContent).toMatch(/^No reset token detected/);
  expect(screen.getByRole("button", { name: "Reset" })).toHaveProperty("disabled", true);
});

it("tells why nobody can sign in: maintenance before refused cookies", async () => {
  vi.spyOn(navigator, "cookieEnabled", "get").mockReturnValue(false);
  const { unmount } = renderScreen(<Login />);
  await screen.findByText("enable cookies in your browser");
  unmount();

  const message = "**Scheduled App Maintenance:** back at noon";
  // The cookie spy is still in force here, so both reasons apply at once and their order is really
  // tested.
  renderScreen(<Login />, { flags: { "maintenance-mode": { id: "m1", message, priority: 1 } } });
  expect((await screen.findByText("Scheduled App Maintenance:")).tagName).toBe("STRONG");
  expect(screen.queryByText(/cookies/)).toBeNull();
});
