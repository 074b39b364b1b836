/*
 * Releases keys on the document's body and watches what the two dialogs make of it. `Dialog` must
 * answer Escape and no other key tried here, and `LoadingDialog` must stay.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { Dialog } from "./Dialog";
import { LoadingDialog } from "./LoadingDialog";

it("closes by the release of Escape, as long as it is shown", () => {
  const onClose = vi.fn();
  const { unmount } = render(<Dialog dialogHeading="Delete the field?" onClose={onClose} />);
  fireEvent.keyUp(document.body, { key: "Enter" });
  expect(onClose).not.toHaveBeenCalled();
  fireEvent.keyUp(document.body, { key: "Escape" });
  expect(onClose).toHaveBeenCalledTimes(1);
  unmount();
  // The count stays at 1, so nothing still listens after the dialog is gone.
  fireEvent.keyUp(document.body, { key: "Escape" });
  expect(onClose).toHaveBeenCalledTimes(1);
});

it("holds the screen without a way to close it", () => {
  render(<LoadingDialog dialogMessage="Processing request" />);
  fireEvent.keyUp(document.body, { key: "Escape" });
  const dialog = screen.getByRole("dialog", { name: "Processing request" });
  // Anchored at both ends, so further text such as a button's would fail it.
  expect(dialog.textContent).toMatch(
    /^Processing requestNeed help\? Contact our support team at .+, or email us at: .+@.+\.$/,
  );
});
