/*
 * Runs the edit modal against a test farm, whose records and requests the tests read to see what
 * was really saved or sent. Before each test a fresh farm is opened and signed in to, and the
 * shared onClose mock is reset. Most tests go through open, which prepares the stored field,
 * renders the modal and waits for the form. A call of onClose serves as the sign that a save has
 * succeeded.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen, waitFor } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { useFieldData } from "@/collection/graphql/fields";
import { History } from "@/lib/history";
import { FieldEditModal } from "./FieldEditModal";

let farm: Farm;
const onClose = vi.fn();

beforeEach(async () => {
  onClose.mockReset();
  farm = await openFarm();
  await farm.signIn();
});

/**
 * Gives undefined when no record has the name, which the deletion test relies on.
 */
const findStored = (name: string) => farm.records().list("Field", { name })[0];
const button = (name: string) => screen.getByRole("button", { name });
/**
 * Null means that the attribute is absent, so the entry isn't marked as wrong.
 */
const isWrong = (label: string) => screen.getByLabelText(label).getAttribute("aria-invalid");

/**
 * The modal takes createGroup as a prop, and the hook that supplies it can only be called inside a
 * component.
 */
const Page = ({ fieldId }: { fieldId: number }) => {
  const { executeGroupCreate } = useFieldData();
  return <FieldEditModal createGroup={executeGroupCreate} fieldId={fieldId} onClose={onClose} />;
};

const open = async (fieldName: string) => {
  const { id } = findStored(fieldName);
  // Without stored history the form starts with no yield rows, so the button reads "Add APH" and
  // the group chooser is the only combobox. This has to happen before rendering, when the modal
  // reads the field.
  farm.records().update("Field", id, { productionHistory: [] });
  const { user } = renderScreen(<Page fieldId={id} />);
  const name = await screen.findByLabelText("Name");
  return { name, user };
};

it("sends nothing until all entries are right", async () => {
  const { name, user } = await open("Pond Field");
  await user.clear(name);
  await user.clear(screen.getByLabelText("Acreage"));
  await user.click(button("Add APH"));
  await user.type(screen.getByLabelText("APH"), "180");
  await user.click(button("Save field details"));
  expect(["Name", "Acreage"].map(isWrong)).toEqual(["true", "true"]);
  // The yield is right, and its commodity is missing.
  expect(isWrong("APH")).toBeNull();
  // The missing commodity is reported on the control labelled as production history, not on the
  // yield input beside it.
  expect(screen.getByLabelText(/production history/).getAttribute("aria-invalid")).toBe("true");
  expect(farm.requests.some(({ operation }) => operation === "updateField")).toBe(false);
});

it("creates a new group once, however often the save fails", async () => {
  const { id } = findStored("Pond Field");
  // The form shows this rounded to 80.5. Nobody types another acreage here, so the save must send
  // 80.456 back, as expected at the end.
  farm.records().update("Field", id, { acreage: 80.456 });
  const { name, user } = await open("Pond Field");
  await user.type(name, " West");
  await user.click(button("Drainage tile"));
  await user.type(screen.getByRole("combobox"), "West Side{Enter}");

  // The first save creates the group and then has its update refused. The second must use the
  // group that exists by then.
  const relent = farm.refuse("updateField");
  await user.click(button("Save field details"));
  // The button is enabled again only after the failed save has ended; checking onClose earlier
  // would prove nothing.
  await waitFor(() => expect(button("Save field details")).toHaveProperty("disabled", false));
  expect(onClose).not.toHaveBeenCalled();
  relent();
  await user.click(button("Save field details"));
  await waitFor(() => expect(onClose).toHaveBeenCalled());

  const groups = farm.records().list("FieldGroup", { name: "West Side" });
  expect(groups).toHaveLength(1);
  // The same id under the new name shows that the record was updated and not added anew.
  expect(findStored("Pond Field West")).toMatchObject({
    id,
    acreage: 80.456,
    group: groups[0].id,
    isTiled: true,
  });
});

it("keeps the rows of the production history apart", async () => {
  const { user } = await open("Willow Bend");
  // The button stays disabled until there are commodities to choose from.
  await waitFor(() => expect(button("Add APH")).toHaveProperty("disabled", false));
  await user.click(button("Add APH"));
  await user.click(button("Add APH for another commodity"));
  const [corn, beans] = screen.getAllByLabelText("APH");
  await user.type(corn, "180");
  await user.type(beans, "55");
  // The first combobox is the group chooser, so it is skipped.
  const [, first, second] = screen.getAllByRole("combobox");
  await user.type(first, "Corn{Enter}");
  await user.type(second, "Soybeans{Enter}");
  // Choosing commodities must neither reorder the rows nor add or drop one.
  expect(screen.getAllByLabelText("APH")).toEqual([corn, beans]);
  await user.click(button("Save field details"));
  await waitFor(() => expect(onClose).toHaveBeenCalled());
  const { productionHistory } = findStored("Willow Bend");
  expect(productionHistory).toMatchObject([{ yieldPerAcre: 180 }, { yieldPerAcre: 55 }]);
});

it("creates a new group once, also when the answer to the first try is lost", async () => {
  const { user } = await open("Pond Field");
  await user.type(screen.getByRole("combobox"), "West Side{Enter}");
  // Here the group may be stored although the form never hears of it, unlike above, where only the
  // update fails. The retry must still end with a single group.
  farm.loseAnswer("createFieldGroup");
  await user.click(button("Save field details"));
  await waitFor(() => expect(button("Save field details")).toHaveProperty("disabled", false));
  await user.click(button("Save field details"));
  await waitFor(() => expect(onClose).toHaveBeenCalled());
  expect(farm.records().list("FieldGroup", { name: "West Side" })).toHaveLength(1);
});

it("leaves out what its user may not see", async () => {
  // Replaces the sign-in done before each test, and must come before the modal reads the field.
  await farm.signIn("manager");
  const { user } = await open("Willow Bend");
  expect(screen.queryByText(/Estimated land value/)).toBeNull();
  await user.click(button("Save field details"));
  await waitFor(() => expect(onClose).toHaveBeenCalled());
  const sent = farm.requests.find(({ operation }) => operation === "updateField");
  // Finding the name first proves that the path into the request is right, so the missing land
  // value below means something.
  expect(sent?.body).toHaveProperty("variables.field.name");
  expect(sent?.body).not.toHaveProperty("variables.field.landValue");
});

it.each([
  ["fields", 0],
  ["fields/12", 1],
])("deletes the field and shows the list, from #%s", async (address, moves) => {
  // The mock keeps the test from really navigating. From "fields" the list is already shown and no
  // move is expected; from "fields/12" exactly one is.
  const navigate = vi.spyOn(History, "navigate").mockReturnValue(true);
  vi.spyOn(History, "fragment", "get").mockReturnValue(address);
  const { user } = await open("Pond Field");
  await user.click(button("Delete"));
  // The modal closes as soon as deletion is asked for, before the user confirms.
  expect(onClose).toHaveBeenCalledOnce();
  screen.getByText(/^By deleting the field "Pond Field"/);
  await user.click(button("Confirm"));
  await waitFor(() => expect(screen.queryByText(/^By deleting the field/)).toBeNull());
  expect(findStored("Pond Field")).toBeUndefined();
  expect(navigate).toHaveBeenCalledTimes(moves);
  vi.restoreAllMocks();
});

it("tries again for a field that can't be read", async () => {
  const mend = farm.fail("getField");
  // Rendered directly, because open would wait for a form that can't appear yet.
  const { user } = renderScreen(<Page fieldId={findStored("The Half").id} />);
  await screen.findByText("This field could not be loaded");
  mend();
  await user.click(button("Try again"));
  await screen.findByLabelText("Name");
});
