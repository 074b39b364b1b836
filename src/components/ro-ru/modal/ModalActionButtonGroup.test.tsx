/*
 * Checks the two ways to fill the group: records, which it turns into buttons, and ready-made
 * children. Children win while their count is from one to three, otherwise the records are drawn.
 */
import { render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { expect, it, vi } from "vitest";
import { ModalActionButtonGroup } from "./ModalActionButtonGroup";

/**
 * Lists the texts in document order, which a reversed flex row doesn't change.
 */
const buttonTexts = () => screen.getAllByRole("button").map((button) => button.textContent);

it("draws its records as buttons that run their own action", async () => {
  const save = vi.fn();
  const remove = vi.fn();
  render(
    <ModalActionButtonGroup
      apply={{ action: save, buttonText: "Save" }}
      cancel={false}
      danger={{ action: remove, buttonText: "Delete" }}
    />,
  );
  // `cancel={false}` leaves no button behind.
  expect(buttonTexts()).toEqual(["Save", "Delete"]);
  await userEvent.click(screen.getByText("Delete"));
  expect(remove).toHaveBeenCalledTimes(1);
  expect(save).not.toHaveBeenCalled();
});

it("draws up to three children, an empty one counted, in place of records", () => {
  const apply = { action: () => {}, buttonText: "Save" };
  const child = (text: string) => (
    <button key={text} type="button">
      {text}
    </button>
  );
  const { rerender } = render(
    <ModalActionButtonGroup apply={apply}>{[child("Apply"), false]}</ModalActionButtonGroup>,
  );
  // The count is 2, as `Children.count` includes `false`, so the child is drawn and "Save" is not.
  expect(buttonTexts()).toEqual(["Apply"]);
  rerender(
    <ModalActionButtonGroup apply={apply}>
      {[child("Apply"), false, false, false]}
    </ModalActionButtonGroup>,
  );
  // One button and three times `false` count as 4, past the limit, so "Apply" gives way to the
  // record.
  expect(buttonTexts()).toEqual(["Save"]);
});
