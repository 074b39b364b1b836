/*
 * Checks what a `Modal` does to the page around it: where it is attached, whether the page can
 * scroll, what is said on the "modal" channel and where the focus goes. `Page` and `DeleteMenu`
 * are small callers that open and close modals by their own state, as `Modal` has none for that.
 * The focus is moved by real key presses and clicks of the user-event library, since the order of
 * Tab is part of what is tested.
 */
import { render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { useLayoutEffect, useRef, useState } from "react";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { PopoverButton } from "@/components/ro-ru/button";
import { CloseX } from "@/components/ro-ru/icon";
import { EventChannel } from "@/lib/channel";
import { Modal } from "./Modal";
import { ModalTitle } from "./ModalTitle";

/**
 * Reads the computed style, so it makes no difference whether a rule or an inline style sets it.
 */
const pageIsLocked = () => getComputedStyle(document.body).overflow === "hidden";

/**
 * Reports from a layout effect whether its element is in the document by then, the moment at which
 * content would measure itself.
 */
const Measured = ({ report }: { report: (isConnected?: boolean) => void }) => {
  const element = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => report(element.current?.isConnected), [report]);
  return <div ref={element} />;
};

/** A page whose form opens a second modal and hides itself meanwhile. */
const Page = () => {
  // Names the open modals, the latest last. Closing drops the last name: ["Form", "Crop"] becomes
  // ["Form"], which also shows the form again.
  const [open, setOpen] = useState<string[]>([]);
  const close = () => setOpen(open.slice(0, -1));
  return (
    <>
      <button type="button" onClick={() => setOpen(["Form"])}>
        Edit
      </button>
      {open.includes("Form") && (
        <Modal hideModal={open.includes("Crop")}>
          <ModalTitle>Form</ModalTitle>
          {/* biome-ignore lint/a11y/noAutofocus: what is tested */}
          <input aria-label="Name" autoFocus />
          <button type="button" onClick={() => setOpen(["Form", "Crop"])}>
            Add crop
          </button>
          <button type="button" onClick={close}>
            Cancel form
          </button>
        </Modal>
      )}
      {open.includes("Crop") && (
        <Modal>
          <button type="button" onClick={close}>
            Close crop
          </button>
        </Modal>
      )}
    </>
  );
};

const opened = vi.fn();
const closed = vi.fn();
beforeEach(() => {
  const channel = EventChannel.getChannel("modal");
  channel.on("open", opened);
  channel.on("close", closed);
});
// The two spies are shared by the whole file, so their calls must not carry over into the next
// test.
afterEach(() => vi.clearAllMocks());

it("opens in #dialog, holds the page still and says so once", () => {
  const modal = (hideModal: boolean) => (
    <Modal hideModal={hideModal}>
      <ModalTitle>New field</ModalTitle>
    </Modal>
  );
  const { rerender, unmount } = render(modal(false));
  // Found by the name its `ModalTitle` gives it. Within this test the constant hides the global
  // `window`.
  const window = screen.getByRole("dialog", { name: "New field" });
  expect(document.getElementById("dialog")?.contains(window)).toBe(true);
  expect(pageIsLocked()).toBe(true);

  rerender(modal(true));
  expect(pageIsLocked()).toBe(false);
  rerender(modal(false));
  expect(pageIsLocked()).toBe(true);
  // One call without arguments: hiding and showing again is neither a close nor a second opening.
  expect(opened.mock.calls).toEqual([[]]);
  expect(closed).not.toHaveBeenCalled();

  unmount();
  expect(pageIsLocked()).toBe(false);
  expect(closed.mock.calls).toEqual([[]]);
  // The modal's holder must leave `#dialog` as well, or empty ones would pile up there.
  expect(document.getElementById("dialog")?.childElementCount).toBe(0);
});

it("draws its content on the page, where it can measure itself", () => {
  const wasConnected = vi.fn();
  render(
    <Modal>
      <Measured report={wasConnected} />
    </Modal>,
  );
  // React runs the layout effects of children before those of their parent. A holder attached in
  // an effect of `Modal` itself would come too late, and this would be false.
  expect(wasConnected).toHaveBeenCalledWith(true);
});

it("keeps the focus inside and gives it back, through a second modal as well", async () => {
  const user = userEvent.setup();
  render(<Page />);
  const focused = () => document.activeElement?.textContent;

  await user.click(screen.getByText("Edit"));
  expect(document.activeElement).toBe(screen.getByLabelText("Name"));
  // "Name" is the first stop and "Cancel form" the last, so going back from the one leads round to
  // the other.
  await user.tab({ shift: true });
  expect(focused()).toBe("Cancel form");
  await user.tab();
  expect(document.activeElement).toBe(screen.getByLabelText("Name"));

  await user.click(screen.getByText("Add crop"));
  await user.tab();
  expect(focused()).toBe("Close crop");
  // The second modal has a single stop, so Tab comes back to it and doesn't reach the form hidden
  // behind.
  await user.tab();
  expect(focused()).toBe("Close crop");

  // Presses the focused "Close crop". The form was hidden but never unmounted, so its "Add crop"
  // button is still there to take the focus.
  await user.keyboard("{Enter}");
  expect(focused()).toBe("Add crop");
  await user.click(screen.getByText("Cancel form"));
  expect(focused()).toBe("Edit");
});

it("lets Tab pass its closing cross", async () => {
  render(
    <Modal>
      <CloseX onClick={() => {}} />
      <input aria-label="Name" />
      <button type="button">Save</button>
    </Modal>,
  );
  // Nothing here asks for the focus, so the first Tab lands on the cross, the first stop in the
  // window, and the next one goes on to the field.
  await userEvent.tab();
  expect(document.activeElement).toBe(screen.getByLabelText("Close"));
  await userEvent.tab();
  expect(document.activeElement).toBe(screen.getByLabelText("Name"));
});

const DeleteMenu = () => {
  const [isAsking, setAsking] = useState(false);
  return (
    <>
      <PopoverButton options={[{ label: "Delete", onSelect: () => setAsking(true) }]} />
      {isAsking && (
        <Modal>
          <button type="button" onClick={() => setAsking(false)}>
            Keep
          </button>
        </Modal>
      )}
    </>
  );
};

it("gives the focus back to the menu whose row opened it", async () => {
  const user = userEvent.setup();
  render(<DeleteMenu />);
  const menu = screen.getByRole("button", { name: "More options" });
  await user.click(menu);
  await user.click(screen.getByText("Delete"));
  await user.click(screen.getByText("Keep"));
  // The click fell on the row "Delete", yet the focus is expected on the button that opened the
  // menu.
  expect(document.activeElement).toBe(menu);
});
