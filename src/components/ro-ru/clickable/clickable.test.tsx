/*
 * Checks with real components which clicks and keys reach a clickable card or row and which stay
 * with the controls inside. The same content is placed in both surroundings, and each test counts
 * the calls of the outer handler. Further tests cover the roles that are read out, menus in a box
 * with a plain click handler, and Enter when the click moves the focus.
 */
import { render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { createRef, type ReactNode, useState } from "react";
import { expect, it, vi } from "vitest";
import { DropdownButton, PopoverButton } from "@/components/ro-ru/button";
import { Card } from "@/components/ro-ru/display";
import { Link } from "@/components/ro-ru/link";
import { Modal } from "@/components/ro-ru/modal";
import { Body, Col, Row, Table } from "@/components/ro-ru/table";

/**
 * Holds one of each thing that takes clicks of its own. The dialog is a React child of the
 * surrounding part, so its events bubble there through the component tree, wherever its elements
 * are put in the page.
 */
const Bin = () => {
  const [isEditing, setEditing] = useState(false);
  const edit = [{ label: "Edit bin", onSelect: () => setEditing(true) }];
  return (
    <>
      North bin
      <PopoverButton options={edit}>Menu</PopoverButton>
      <DropdownButton buttonText="Empty" options={[{ text: "Fill" }]} />
      <input type="checkbox" aria-label="Choose" />
      <Link href="#storage">Storage</Link>
      {isEditing && <Modal aria-label="Bin">Capacity</Modal>}
    </>
  );
};

/**
 * Keyed by the name that appears in the test title. A row needs the whole table around it to be
 * valid markup.
 */
const around: Record<string, (open: () => void, bin: ReactNode) => ReactNode> = {
  row: (open, bin) => (
    <Table>
      <Body>
        <Row onClick={open}>
          <Col>{bin}</Col>
        </Row>
      </Body>
    </Table>
  ),
  card: (open, bin) => <Card onClick={open}>{bin}</Card>,
};

it.each(Object.keys(around))(
  "a %s opens by itself, and not by what stands on it",
  async (place) => {
    const open = vi.fn();
    const user = userEvent.setup();
    render(around[place]?.(open, <Bin />));

    // The order matters: the menu must be open before its entry can be clicked, and that entry
    // opens the dialog that holds "Capacity".
    await user.click(screen.getByText("Menu"));
    await user.click(screen.getByText("Edit bin"));
    await user.click(screen.getByText("Capacity"));
    for (const text of ["Empty", "Storage"]) await user.click(screen.getByText(text));
    await user.click(screen.getByLabelText("Choose"));
    expect(open).not.toHaveBeenCalled();

    // Plain text has no control of its own around it, so this click belongs to the part. It also
    // proves that the handler was connected while the clicks before it were kept away.
    await user.click(screen.getByText("North bin"));
    expect(open).toHaveBeenCalledOnce();
  },
);

it("a card is read as a link with what stands on it, and a row stays a row", () => {
  render(
    <>
      <Card onClick={() => {}}>North bin</Card>
      <Table>
        <Body>
          <Row onClick={() => {}}>
            <Col>South bin</Col>
          </Row>
        </Body>
      </Table>
    </>,
  );
  // Both can be reached with the Tab key. The row keeps its own role, as a table would otherwise
  // lose a row for the screen reader.
  expect(screen.getByRole("link", { name: "North bin" }).tabIndex).toBe(0);
  expect(screen.getByRole("row", { name: "South bin" }).tabIndex).toBe(0);
});

// The handler of the div doesn't ask whose click it gets, so the menus themselves must keep theirs
// from it.
it("a menu on a plain box with a click of its own keeps its clicks, and closes the one before", async () => {
  const open = vi.fn();
  const user = userEvent.setup();
  render(
    // biome-ignore lint/a11y: what screens should not write, but may
    <div onClick={open}>
      <PopoverButton options={[{ label: "Copy", onSelect: () => {} }]}>First</PopoverButton>
      <PopoverButton options={[{ label: "Delete", onSelect: () => {} }]}>Second</PopoverButton>
    </div>,
  );
  await user.click(screen.getByText("First"));
  await user.click(screen.getByText("Second"));
  // Opening the second menu closes the first only if the document still hears a click that is kept
  // from the div.
  expect(screen.queryByText("Copy")).toBeNull();
  await user.click(screen.getByText("Delete"));
  expect(open).not.toHaveBeenCalled();
});

it("Enter on a card doesn't go on to the button that its click moves the focus to", async () => {
  const save = vi.fn();
  const button = createRef<HTMLButtonElement>();
  render(
    <>
      <Card onClick={() => button.current?.focus()}>Field</Card>
      <Link onClick={() => button.current?.focus()}>Back</Link>
      <button type="button" ref={button} onClick={save}>
        Save
      </button>
    </>,
  );
  // The card comes first in the tab order. Its click focuses the Save button while Enter is still
  // being handled, and without preventDefault the browser would press that button as well.
  const user = userEvent.setup();
  await user.tab();
  await user.keyboard("{Enter}");
  expect(document.activeElement).toBe(button.current);
  // One step back from Save stands the link, which has to pass the same check.
  await user.tab({ shift: true });
  await user.keyboard("{Enter}");
  expect(document.activeElement).toBe(button.current);
  expect(save).not.toHaveBeenCalled();
});
