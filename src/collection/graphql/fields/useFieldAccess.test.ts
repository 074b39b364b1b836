/*
 * Checks when useFieldAccess lets a page stay and when it sends the user elsewhere. Each test
 * signs in to a newly opened farm, renders the hook and looks at the calls to a mocked
 * History.navigate, so no page is really left.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderHook, screen, waitFor } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { marketingClient } from "@/collection/graphql/clients";
import { authentication } from "@/context/auth";
import { History } from "@/lib/history";
import { useFieldAccess } from ".";

const navigate = vi.spyOn(History, "navigate").mockReturnValue(false);
let farm: Farm;
let idOf: (name: string) => number;

beforeEach(async () => {
  farm = await openFarm();
  idOf = (name) => farm.records().list("Field", { name })[0].id;
  await farm.signIn();
  await authentication();
});

afterEach(async () => {
  // Forgets the recorded calls but keeps the mocked return value, which is set only once for the
  // file.
  navigate.mockClear();
  await marketingClient.clearStore();
});

it("lets a page show a field that has a boundary", async () => {
  const { result } = renderHook(() => useFieldAccess(idOf("Home Quarter")));
  expect(result.current).toEqual({ field: undefined, isUnread: false, loading: true });
  await waitFor(() => expect(result.current.field?.name).toBe("Home Quarter"));
  expect(navigate).not.toHaveBeenCalled();
});

// A failed list proves nothing about id 7, so the hook reports isUnread; in the next test the list
// is answered and the same id leads away.
it("stays while nobody knows whether the field is there", async () => {
  farm.fail("getBasicFieldsData");
  const { result } = renderHook(() => useFieldAccess(7, "map"));
  await waitFor(() => expect(result.current.isUnread).toBe(true));
  expect(navigate).not.toHaveBeenCalled();
});

it("leaves the page of an unknown field", async () => {
  renderHook(() => useFieldAccess(7, "map"));
  await waitFor(() =>
    expect(navigate).toHaveBeenCalledWith("map", { replace: true, trigger: true }),
  );
});

// The addresses are functions because idOf is set in beforeEach, after this table has been built.
it.each([
  ["Add Boundaries", () => `#fields/${idOf("Aunt Ida's")}/edit`],
  ["Cancel", () => "fields"],
])("offers once to draw a missing boundary: %s", async (answer, getAddress) => {
  const guard = () => useFieldAccess(idOf("Aunt Ida's"));
  // Two guards ask in one component: findByRole rejects if two matching buttons are on screen, and
  // the click must lead to exactly one navigation.
  renderHook(() => [guard(), guard()]);
  await userEvent.click(await screen.findByRole("button", { name: answer }));
  expect(navigate.mock.calls).toEqual([[getAddress(), { replace: true, trigger: true }]]);
});
