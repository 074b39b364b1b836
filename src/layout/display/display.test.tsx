/*
 * Drives `AppInstance` through a real DOM: screens, views of the older layer, questions, dialogs
 * and the failure page. Only the shell and the metrics are mocked. All tests share one React root,
 * because the display opens it once, so what one test leaves on the page is still there when the
 * next begins. Rendering is asynchronous, and the tests therefore wait for what they expect to
 * see.
 */
import { screen, waitFor } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { type ReactNode, useState } from "react";
import { afterEach, beforeAll, beforeEach, describe, expect, it, vi } from "vitest";
import { EventChannel } from "@/lib/channel";
import { fragmentRouter } from "@/lib/fragment-router";
import { page } from "@/lib/metrics";
import { View } from "@/model/base";
import { AppInstance as App } from ".";

vi.mock("@/lib/metrics", () => ({ page: vi.fn() }));
vi.mock("@/app/shell", () => ({
  AppComponent: ({ children }: { children?: ReactNode }) => <main>{children}</main>,
}));

let title: string | undefined;

beforeAll(() => {
  // With this flag off React doesn't expect updates to be wrapped in `act` and renders on its own
  // schedule.
  vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", false);
  EventChannel.getChannel("documentTitle").on("update", (next) => {
    title = next;
  });
});
// The mock lives as long as the module, so without this the counted calls would include those of
// earlier tests.
beforeEach(() => {
  vi.mocked(page).mockClear();
});

/**
 * `start` is read only on mounting. The number shown thus tells a new mount from a mere update of
 * the properties.
 */
const Counter = ({ start = 0 }: { start?: number }) => {
  const [count, setCount] = useState(start);
  return (
    <button type="button" onClick={() => setCount(count + 1)}>
      {count}
    </button>
  );
};
const Named = Object.assign(() => "named", { screenName: "Field List", title: "Fields" });

describe("display", () => {
  it("mounts the screen anew each time", async () => {
    App.display(Counter, { start: 5 });
    await userEvent.click(await screen.findByText("5"));
    await screen.findByText("6");
    // The component and its properties are the same as before, but `display` gives it a fresh key.
    // React drops the old instance, and the count of 6 is back at 5.
    App.display(Counter, { start: 5 });
    await screen.findByText("5");
  });

  it("keeps a screen that is displayed again with its own key", async () => {
    App.display(Counter, { start: 10, key: "counter" });
    await userEvent.click(await screen.findByText("10"));
    await screen.findByText("11");
    // A key of one's own is spread after the generated one and replaces it. React then keeps the
    // instance, so 11 stays and the new start of 20 has no effect.
    App.display(Counter, { start: 20, key: "counter" });
    // "11" is on the page already, so looking at once would prove nothing. The pause gives a wrong
    // remount time to show up.
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(screen.getByText("11")).toBeDefined();
  });

  it("names the screen for analytics and the browser's tab", () => {
    // The component's own `screenName` wins over the one passed in, and its `title` goes to the
    // tab.
    App.display(Named, { screenName: "Other" });
    expect(page).toHaveBeenLastCalledWith("Field List");
    expect(title).toBe("Fields");

    App.display(Counter, { screenName: "Counter" });
    expect(page).toHaveBeenLastCalledWith("Counter");
    expect(title).toBe("Counter");

    App.display(Counter);
    // The count stays at 2, since a screen without a name is not sent to analytics.
    expect(page).toHaveBeenCalledTimes(2);
    expect(title).toBeUndefined();
  });

  it("gives a view of the older layer its place", async () => {
    const view = Object.assign(new View(), { title: "Storage" });
    view.el.textContent = "drawn before";
    expect(App.display(view, { screenName: "Bins" })).toBe(view);
    await screen.findByText("drawn before");
    expect(title).toBe("Storage");
    // A page without content unmounts the host, which takes the view's element out of the
    // document.
    App.render();
    await waitFor(() => expect(view.el.isConnected).toBe(false));
  });
});

describe("questions", () => {
  it("confirm asks with a red button, and shows markup as text", async () => {
    const answer = App.confirm({ message: "<b>All</b> of it?", confirm: "DELETE" });
    const dialog = await screen.findByRole("dialog", { name: "Are you sure?" });
    // The tags are part of the text only if the message was not read as HTML; otherwise this would
    // say "All of it?".
    expect(dialog.textContent).toBe("Are you sure?<b>All</b> of it?CancelDELETE");
    expect(screen.getByRole("button", { name: "DELETE" }).className).toContain("btn-red");
    expect(dialog.contains(document.activeElement)).toBe(true);
    await userEvent.click(screen.getByRole("button", { name: "DELETE" }));
    await answer;
    expect(screen.queryByRole("dialog")).toBeNull();
  });

  it("confirm rejects when it is cancelled", async () => {
    // The expectation is attached before the click, so that the rejection finds a handler as soon
    // as it happens.
    const answer = expect(App.confirm({ warning: false })).rejects.toBeUndefined();
    expect((await screen.findByRole("button", { name: "OK" })).className).toContain("btn-blue");
    await userEvent.click(screen.getByRole("button", { name: "Cancel" }));
    await answer;
  });

  it("goes with the page that it is about", async () => {
    const answer = expect(App.confirm({ title: "Delete note?" })).rejects.toBeUndefined();
    await screen.findByRole("dialog", { name: "Delete note?" });
    fragmentRouter.loadUrl("fields");
    await answer;
    expect(screen.queryByRole("dialog")).toBeNull();
  });

  it("says that its action was refused, until another try succeeds", async () => {
    const settled = vi.fn();
    EventChannel.getChannel("toast").on("settled", settled);
    // Three tries: the first fails silently and the dialog has to explain it, the second tells the
    // user itself before it fails, the third succeeds and lets the answer resolve.
    const action = vi
      .fn<() => Promise<void>>()
      .mockRejectedValueOnce(new Error("refused"))
      .mockImplementationOnce(async () => {
        App.notify("Delete failed.");
        throw new Error("refused");
      })
      .mockImplementationOnce(async () => {
        App.notify("Bin deleted.");
      });
    const answer = App.confirm({ confirm: "DELETE", action });
    const press = async () =>
      userEvent.click(await screen.findByRole("button", { name: "DELETE" }));
    await press();
    await screen.findByText("This could not be done. Please try again.");
    await press();
    // It is told once.
    await waitFor(() => expect(screen.queryByRole("alert")).toBeNull());
    await press();
    await answer;
    expect(settled.mock.calls).toEqual([[{ message: "Delete failed." }]]);
  });

  it("alert has one button", async () => {
    const answer = App.alert({ message: "Rain" });
    const dialog = await screen.findByRole("dialog", { name: "Hey there!" });
    expect(dialog.textContent).toBe("Hey there!RainOK");
    // `getByRole` throws when several elements match, so this also proves that there is no second
    // button.
    await userEvent.click(screen.getByRole("button"));
    await answer;
  });
});

describe("dialog", () => {
  const open = async () => {
    const view = new View();
    view.el.innerHTML = '<form><input title="Name"></form><a class="js-close-modal">Close</a>';
    const events: string[] = [];
    // These listeners are attached before `App.dialog` adds its own. Each event is therefore noted
    // before the dialog reacts to it, and the lists show the true order.
    for (const event of ["cancel", "finish", "removed", "closed"]) {
      view.on(event, () => events.push(event));
    }
    expect(App.dialog(view, { screenName: "Bin" })).toBe(view);
    await waitFor(() => expect(document.activeElement).toBe(screen.getByTitle("Name")));
    // `openDialog` starts to listen for address changes in a timer of its own. This later timer
    // lets it run first; without it a test could send its `hashchange` too early.
    await new Promise((resolve) => setTimeout(resolve));
    return { view, events };
  };
  afterEach(() => expect(screen.queryByRole("dialog")).toBeNull());

  it("ends with the view, which is told once", async () => {
    const { view, events } = await open();
    view.trigger("finish");
    // "finish" is noted as such before the view is removed, so the removal adds no "cancel" and no
    // second "finish".
    expect(events).toEqual(["finish", "removed"]);
  });

  it("never opens for a view that has ended before the window has loaded", async () => {
    const view = App.dialog(new View());
    // The window's script is still loading here. When it arrives, the dialog has already ended and
    // no window is made.
    view.trigger("finish");
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(screen.queryByRole("dialog")).toBeNull();
  });

  it("is cancelled by another address", async () => {
    const { events } = await open();
    window.dispatchEvent(new HashChangeEvent("hashchange"));
    // The address change removes the view. As it had not finished, its removal triggers "cancel"
    // and then "finish".
    expect(events).toEqual(["removed", "cancel", "finish"]);
  });

  it("asks before it closes, or refuses, when the view says so", async () => {
    const { view, events } = await open();
    const ask = vi.spyOn(window, "confirm").mockReturnValueOnce(false).mockReturnValueOnce(true);
    // With `strong` the window refuses to close without asking at all.
    view.trigger("safeclose", { safeclose: true, strong: true });
    view.trigger("complete");
    expect(ask).not.toHaveBeenCalled();

    // The new setting replaces the strong one. The link is answered with no and nothing happens;
    // "complete" is answered with yes, and the window closes.
    view.trigger("safeclose", { safeclose: true, safeclose_msg: "Leave?" });
    await userEvent.click(screen.getByText("Close"));
    expect(events).toEqual([]);
    view.trigger("complete");
    expect(ask.mock.calls).toEqual([["Leave?"], ["Leave?"]]);
    expect(events).toEqual(["closed", "removed", "cancel", "finish"]);
  });
});

it("says why the program fails in place of an empty page, and offers to try again", async () => {
  vi.spyOn(console, "error").mockReturnValue(undefined);
  // The error is thrown while rendering, so it reaches the root's handler for uncaught errors,
  // which draws the failure page in the same root. The next display shows that this root can still
  // be used.
  App.display(() => {
    throw new Error("The farm has no gate");
  });
  expect((await screen.findByRole("alert")).textContent).toContain("The farm has no gate");
  expect(screen.getByRole("button", { name: "Try again" })).toBeDefined();

  App.display(Counter);
  expect(await screen.findByText("0")).toBeDefined();
});
