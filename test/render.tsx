import { act, render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import type { ReactElement } from "react";
import { onTestFinished } from "vitest";
import { marketingClient, restClient } from "@/collection/graphql/clients";
import { GlobalContextProvider } from "@/context/global";
import { type ReleaseFlags, setLocalFlags } from "@/lib/flags";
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
