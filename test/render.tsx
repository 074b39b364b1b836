import { act, render, screen, waitFor } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import type { ReactElement } from "react";
import { expect, onTestFinished } from "vitest";
import { marketingClient, restClient } from "@/collection/graphql/clients";
import { GlobalContextProvider } from "@/context/global";
import { type ReleaseFlags, setLocalFlags } from "@/lib/flags";
import type { Farm } from "./farm.ts";
import { setWidth } from "./matchMedia.ts";

interface ScreenOptions {
  /** Release flags by their keys; none unless given. */
  flags?: ReleaseFlags;
  /** The page's width in pixels: 1000 and less is a phone. */
  width?: number;
}

/**
 * Draws a component as the program does, inside the global providers, against the farm of
 * `openFarm()`. They ask for the session first, so find the first text with `findBy...`. Returns
 * what `render` does, and `user` to click and type with.
 */
export const renderScreen = (
  content: ReactElement,
  { flags = {}, width = 1280 }: ScreenOptions = {},
) => {
  act(() => {
    setLocalFlags(flags);
    setWidth(width);
  });
  onTestFinished(async () => {
    await Promise.all([marketingClient.clearStore(), restClient.clearStore()]);
  });
  return {
    user: userEvent.setup(),
    ...render(content, { wrapper: GlobalContextProvider }),
  };
};

/** The open window. While its script is on the way another one stands there, which then goes. */
export const findWindow = () => screen.findByRole("dialog", { name: /^(?!Loading)/ });

/** Waits until a change that was sent in vain leaves its form free: before, nobody can type in it. */
export const untilEditable = async (farm: Farm, operation: string) => {
  await waitFor(() =>
    expect(farm.requests.map((request) => request.operation)).toContain(operation),
  );
  await waitFor(() => expect(document.querySelector("form[inert]")).toBeNull());
};
