/*
 * Drives the picker with change, blur and keydown events, and checks what reaches onChange against
 * what the field shows. Typed text stays in the field until blur or Enter ends the typing; then
 * the value given from outside shows again. With draw that value never changes, while Harvest
 * keeps the day in state and feeds each report back.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { useState } from "react";
import { expect, test, vi } from "vitest";
import { DatePicker } from "./DatePicker";

const draw = (props: React.ComponentProps<typeof DatePicker>) => {
  render(<DatePicker aria-label="Date" {...props} />);
  const field = screen.getByLabelText<HTMLInputElement>("Date");
  return { field, type: (value: string) => fireEvent.change(field, { target: { value } }) };
};

test("a chosen day is reported in the wanted form, a cleared one as nothing", () => {
  const choose = vi.fn();
  const { field, type } = draw({ value: "4/5/2024", outputFormat: "M/d/yyyy", onChange: choose });
  expect(field.value).toBe("2024-04-05");
  // Each change is compared with the day last told. The empty text counts as whole, so it is told
  // too, as undefined.
  type("2024-04-15");
  type("");
  expect(choose.mock.calls).toEqual([["4/15/2024"], [undefined]]);
});

test("a year half typed and a day out of bounds are no choice", () => {
  const choose = vi.fn();
  const { field, type } = draw({ value: "2024-04-05", max: "2024-12-31", onChange: choose });
  // As text this sorts before "1000", so its year counts as unfinished: the field keeps it, but
  // nothing is told.
  type("0202-04-05");
  expect(field.value).toBe("0202-04-05");
  type("2025-01-01");
  expect(choose).not.toHaveBeenCalled();
  fireEvent.blur(field);
  expect(field.value).toBe("2024-04-05");
});

const Harvest = () => {
  const [day, setDay] = useState<string | undefined>("2024-04-05");
  return (
    <>
      <DatePicker aria-label="Date" value={day} max="2024-12-31" onChange={setDay} />
      <output>{day}</output>
    </>
  );
};

test("a day typed beyond the last one leaves the chosen day, not that day in the former year", () => {
  render(<Harvest />);
  const field = screen.getByLabelText<HTMLInputElement>("Date");
  // The first two are told, and the third has an unfinished year. The fourth exceeds max, so the
  // day from before the typing, 2024-04-05, is told in place of 2024-06-20.
  for (const value of ["2024-06-05", "2024-06-20", "0002-06-20", "2025-06-20"]) {
    fireEvent.change(field, { target: { value } });
  }
  expect(field.value).toBe("2025-06-20");
  expect(field.getAttribute("aria-invalid")).toBe("true");
  expect(screen.getByRole("status").textContent).toBe("2024-04-05");
  fireEvent.blur(field);
  expect(field.value).toBe("2024-04-05");
});

test.each([
  ["left", (field: Element) => fireEvent.blur(field), "2024-06-15", "2024-06-15"],
  [
    "sent",
    (field: Element) => fireEvent.keyDown(field, { key: "Enter" }),
    "2024-06-15",
    "2024-06-15",
  ],
  [
    "left beyond the last day",
    (field: Element) => fireEvent.blur(field),
    "2025-06-15",
    "2024-04-05",
  ],
])("two digits are a year of this century once the field is %s", (_case, end, typed, day) => {
  render(<Harvest />);
  const field = screen.getByLabelText<HTMLInputElement>("Date");
  // Only the first "20" is replaced: 2024-06-15 is typed as 0024-06-15. Ending the typing restores
  // 2024, whereas 0025 becomes 2025, lies beyond max and is dropped.
  fireEvent.change(field, { target: { value: typed.replace("20", "00") } });
  end(field);
  expect([field.value, screen.getByRole("status").textContent]).toEqual([day, day]);
});
