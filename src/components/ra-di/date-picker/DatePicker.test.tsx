import { fireEvent, render, screen } from "@testing-library/react";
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
  type("2024-04-15");
  type("");
  expect(choose.mock.calls).toEqual([["4/15/2024"], [undefined]]);
});

test("a year half typed and a day out of bounds are no choice", () => {
  const choose = vi.fn();
  const { field, type } = draw({ value: "2024-04-05", max: "2024-12-31", onChange: choose });
  type("0202-04-05");
  expect(field.value).toBe("0202-04-05");
  type("2025-01-01");
  expect(choose).not.toHaveBeenCalled();
  fireEvent.blur(field);
  expect(field.value).toBe("2024-04-05");
});
