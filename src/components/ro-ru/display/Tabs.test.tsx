/*
 * Checks which tabs `Tabs` marks as active, which clicks it reports and how the arrow keys move
 * the focus.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { Tab } from "./Tab";
import { Tabs } from "./Tabs";

it("marks the tab of the bar's value and reports clicks on the others", () => {
  const onChange = vi.fn();
  // Leaves `false` among the children, which the bar must skip.
  const isHidden = true;
  render(
    <Tabs value={30} onChange={onChange} size="large">
      <Tab value={7}>7</Tab>
      <Tab value={30}>30</Tab>
      {!isHidden && <Tab value={60}>60</Tab>}
      <Tab value={90} active>
        90
      </Tab>
      <Tab value={365} disabled>
        365
      </Tab>
    </Tabs>,
  );
  // Tab 30 matches the bar's value, while 90 is selected through its own `active`, which takes
  // precedence over the comparison.
  const texts = screen.getAllByRole("tab", { selected: true }).map((tab) => tab.textContent);
  expect(texts).toEqual(["30", "90"]);
  expect(screen.getByText("30").className).toBe("tab active large");

  fireEvent.click(screen.getByText("7"));
  fireEvent.click(screen.getByText("365"));
  expect(onChange.mock.calls).toEqual([[7]]);

  // Three tabs are enabled: left from index 0 gives -1, the last one, and right from 2 gives 3 % 3
  // = 0.
  screen.getByText("7").focus();
  fireEvent.keyDown(document.activeElement as HTMLElement, { key: "ArrowLeft" });
  expect(document.activeElement?.textContent).toBe("90");
  fireEvent.keyDown(document.activeElement as HTMLElement, { key: "ArrowRight" });
  expect(document.activeElement?.textContent).toBe("7");
});
