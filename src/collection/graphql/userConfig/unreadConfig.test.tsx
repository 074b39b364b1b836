/*
 * Checks that a failed read of the choices leaves a screen that still draws, with the default.
 */
import { openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen } from "@testing-library/react";
import { Suspense } from "react";
import { expect, it } from "vitest";
import { useUserConfig } from ".";

const FieldView = () => useUserConfig()("fieldViewType");

it("opens the screens with the usual choices while nobody knows the user's own", async () => {
  const farm = await openFarm();
  await farm.signIn();
  // Set before the screen is drawn, so that the hook's first read fails.
  farm.fail("GET /v2.0/config");
  renderScreen(
    <Suspense>
      <FieldView />
    </Suspense>,
  );
  expect(await screen.findByText("cards")).toBeDefined();
});
