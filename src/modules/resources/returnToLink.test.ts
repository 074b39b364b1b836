/*
 * Checks that the focus goes to the matching link when the page is drawn again, and that this
 * happens once.
 */
import { waitFor } from "@testing-library/react";
import { expect, it } from "vitest";
import { returnToLink } from "./returnToLink";

it("gives the focus to the link that led to an editor, once the page is drawn again", async () => {
  document.body.innerHTML = '<div id="main"></div>';
  const main = document.getElementById("main")!;
  returnToLink("resources/bins/2");
  main.innerHTML = '<a href="#resources/bins/1">Bin 1</a><a href="/#resources/bins/2">Bin 2</a>';
  await waitFor(() => expect(document.activeElement?.textContent).toBe("Bin 2"));

  // From then on the focus is the user's.
  main.innerHTML += "<p>Loads</p>";
  // Writing innerHTML has replaced the focused link, so the focus fell to the body. The timer lets
  // a waiting observer run first.
  await new Promise((done) => setTimeout(done));
  expect(document.activeElement).toBe(document.body);
});
