/*
 * Checks that a click prints only inside an element of the class "print".
 */
import { expect, it, vi } from "vitest";
import { prepare } from "./prepare";

it("opens the print dialog for a click on anything marked so", () => {
  const print = vi.spyOn(window, "print").mockReturnValue(undefined);
  prepare(vi.fn());
  document.body.insertAdjacentHTML("beforeend", '<a class="print"><i></i></a><b></b>');
  document.querySelector("b")?.click();
  expect(print).not.toHaveBeenCalled();
  // The click lands on the inner element and must find the marked link around it.
  document.querySelector("i")?.click();
  expect(print).toHaveBeenCalledOnce();
});
