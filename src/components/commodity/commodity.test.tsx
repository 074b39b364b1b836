/*
 * Runs the chooser and the commodity form as a user would, against a test farm that records
 * requests and can hold, refuse or lose answers. Most tests open the form from a chooser inside
 * another form, fill it in and save; two edit a stored commodity directly. They then compare what
 * the screen shows, what the callbacks got and what was sent or stored. The helpers build on each
 * other: `openForm` has to come before `fillIn` and `saveButton`.
 */
import { type Farm, openFarm } from "@test/farm";
import { findWindow, renderScreen, untilEditable } from "@test/render";
import { screen, waitFor, within } from "@testing-library/react";
import type { UserEvent } from "@testing-library/user-event";
import { useState } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import type { CommodityFragment } from "@/collection/graphql/generated";
import { Form, FormGroup } from "@/components/ro-ru/form";
import { EventChannel } from "@/lib/channel";
import { CommodityChooser, CommodityChooserProvider, CommodityFormModal } from ".";

let farm: Farm;
/**
 * The mocks are shared by all tests, so they are reset before each one; otherwise calls would be
 * counted across tests.
 */
const onSubmit = vi.fn();
const onChange = vi.fn();

beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
  onSubmit.mockReset();
  onChange.mockReset();
});

/**
 * Gives the commodity of each request for the operation, in order. Repeated tries count
 * separately, which the tests of lost answers rely on.
 */
const sent = (operation: string) =>
  farm.requests.flatMap((request) =>
    request.operation === operation ? [Object(request.body).variables.commodity] : [],
  );

/**
 * Holds the chosen id as a real caller does. The outer form is there to show that saving a
 * commodity doesn't submit it too.
 */
const CropForm = () => {
  const [commodityId, setCommodityId] = useState<number>();
  const choose = (commodity: CommodityFragment) => {
    onChange(commodity);
    setCommodityId(commodity.id);
  };
  return (
    <Form onSubmit={onSubmit}>
      <FormGroup label="Crop">
        <CommodityChooser commodityId={commodityId} onChange={choose} />
      </FormGroup>
    </Form>
  );
};

const chooser = () => screen.findByRole("combobox", { name: "Crop" });
const optionNames = () => screen.getAllByRole("option").map(({ textContent }) => textContent);

/**
 * Goes through the list rather than opening the form directly, which also shows that the add entry
 * stays when no commodity matches.
 */
const openForm = async (user: UserEvent) => {
  // The chooser is disabled while its list loads, and text typed before that ends would be lost.
  await waitFor(async () => expect(await chooser()).toHaveProperty("disabled", false));
  await user.type(await chooser(), "nothing like it");
  expect(optionNames()).toEqual(["+ Add commodity"]);
  await user.click(screen.getByRole("button", { name: "+ Add commodity" }));
  await screen.findByLabelText("Commodity name");
};

const choose = async (user: UserEvent, label: string | RegExp, option: string) => {
  await user.click(screen.getByLabelText(label));
  await user.click(await screen.findByRole("option", { name: option }));
};

/**
 * Fills in a valid new commodity. The measure type has to come before the seed unit, whose field
 * is disabled until a type is chosen. The spaces around the name are there to be trimmed on
 * sending.
 */
const fillIn = async (user: UserEvent) => {
  await user.type(screen.getByLabelText("Commodity name"), " Teff ");
  await user.type(screen.getByLabelText(/Abbreviation/), "TF");
  await user.click(screen.getByLabelText("Commodity color"));
  await user.click(screen.getByRole("menuitem", { name: "Dark Green" }));
  await choose(user, "Measure type", "Weight");
  await choose(user, /seed use unit/, "pound");
  await choose(user, "Default yield unit", "Bushel (bu)");
  await user.type(screen.getByLabelText("Bushel weight"), "56");
};

/**
 * Looks only inside the window, and anew at each call, so that a test gets the button as it is
 * now.
 */
const saveButton = async () =>
  within(await findWindow()).getByRole("button", { name: "Add commodity" });

it("adds a commodity inside another form, once on a double click", async () => {
  const { user } = renderScreen(<CropForm />);
  await openForm(user);
  // An empty form can't be saved, although no message shows yet.
  expect(await saveButton()).toHaveProperty("ariaDisabled", "true");
  await fillIn(user);
  // Both clicks fall before the release, so the second one comes while the first save is still
  // waiting for its answer.
  const release = farm.hold("createCommodity");
  await user.dblClick(await saveButton());
  release();

  await waitFor(() => expect(screen.queryByRole("dialog")).toBeNull());
  expect(await screen.findByText("Teff")).toBeTruthy();
  // Counts the calls as well as checking the commodity, as a second save would report a second
  // time.
  expect(onChange).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ name: "Teff" }));
  expect(onSubmit).not.toHaveBeenCalled();
  // The strict comparison pins the types too: the typed "56" is sent as the number 56, and the
  // purchase unit that nobody chose as null, not left out.
  expect(sent("createCommodity")).toStrictEqual([
    {
      ...{ abbr: "TF", bushelSize: 56, color: "dark-green", isArchived: false, name: "Teff" },
      ...{ defaultSeedApplyUnit: "POUND", defaultSeedPurchaseUnit: null, seedUnitType: "WEIGHT" },
      defaultYieldUnit: "BUSHEL",
    },
  ]);
});

it("tells what is wrong once a field is left", async () => {
  const { user } = renderScreen(<CropForm />);
  await openForm(user);
  await user.type(screen.getByLabelText("Commodity name"), "corn");
  // The name clashes with "Corn" already, whatever its case, but the message has to wait until the
  // field is left.
  expect(screen.queryByRole("alert")).toBeNull();
  await user.tab();
  expect(screen.getByRole("alert").textContent).toBe("Commodity name is already in use");

  await user.click(screen.getByRole("button", { name: "Cancel" }));
  expect(screen.queryByRole("dialog")).toBeNull();
  // Giving up neither reports a commodity nor sends one.
  expect([onChange.mock.calls, sent("createCommodity")]).toEqual([[], []]);
});

it("keeps the form open after a refused save", async () => {
  const warn = vi.fn();
  // The refusal is expected as a warning on the toast channel. The listener is taken off at the
  // end, since the channel outlives the screen.
  EventChannel.getChannel("toast").on("warn", warn);
  const { user } = renderScreen(<CropForm />);
  await openForm(user);
  await fillIn(user);
  const relent = farm.refuse("createCommodity");
  await user.click(await saveButton());
  await waitFor(() => expect(warn).toHaveBeenCalledOnce());
  // The text is still as typed, spaces included: trimming applies to what is sent, not to the
  // field.
  expect(screen.getByLabelText("Commodity name")).toHaveProperty("value", " Teff ");
  expect(onChange).not.toHaveBeenCalled();

  // From here the farm accepts the save, so the same form can be sent again without retyping.
  relent();
  await user.click(await saveButton());
  await waitFor(() => expect(onChange).toHaveBeenCalledOnce());
  EventChannel.getChannel("toast").off("warn", warn);
});

it("stores a new commodity once when the first answer is lost", async () => {
  const { user } = renderScreen(<CropForm />);
  await openForm(user);
  await fillIn(user);
  const relent = farm.loseAnswer("createCommodity");
  await user.click(await saveButton());
  // After three times the form is open for another try.
  await waitFor(() => expect(sent("createCommodity")).toHaveLength(3));
  // The commodity may be stored by now although the form never heard so. The added "F" turns "TF"
  // into "TFF", which tells the later save from the earlier ones.
  relent();
  await user.type(screen.getByLabelText(/Abbreviation/), "F");
  await waitFor(async () => expect(await saveButton()).toHaveProperty("disabled", false));
  await user.click(await saveButton());
  await waitFor(() => expect(onChange).toHaveBeenCalledOnce());
  // One record with the later abbreviation shows that the last save changed the stored commodity
  // instead of adding a second or failing on its own name.
  expect(farm.records().list("Commodity", { name: "Teff" })).toMatchObject([{ abbr: "TFF" }]);
});

it("lists a new commodity whose answer was lost when the form is given up", async () => {
  const { user } = renderScreen(<CropForm />);
  await openForm(user);
  await fillIn(user);
  farm.loseAnswer("createCommodity");
  await user.click(await saveButton());
  await waitFor(() => expect(sent("createCommodity")).toHaveLength(3));
  // No answer ever came, so the list can't learn of the commodity from a successful save.
  // Cancelling has to be enough for the chooser to find it.
  await user.click(screen.getByRole("button", { name: "Cancel" }));
  await user.clear(await chooser());
  await user.type(await chooser(), "Teff");
  expect(await screen.findByRole("option", { name: "Teff" })).toBeTruthy();
});

it("edits a commodity, and clears what was emptied", async () => {
  const [corn] = farm.records().list("Commodity", { name: "Corn" });
  const onSave = vi.fn();
  const { user } = renderScreen(
    <CommodityFormModal commodityId={corn!.id} onClose={vi.fn()} onSave={onSave} />,
  );
  // The label lacks "(optional)" because corn has a ceiling. It changes once the ceiling is
  // cleared, so the field is looked up before that.
  const floor = await screen.findByLabelText("GDD floor");
  // The measure type of a stored commodity is locked.
  expect(screen.getByLabelText("Measure type")).toHaveProperty("disabled", true);
  await user.clear(floor);
  await user.clear(screen.getByLabelText("GDD ceiling (optional)"));
  await user.clear(screen.getByLabelText("Standard dry moisture (optional)"));
  const save = screen.getByRole("button", { name: "Save" });
  await waitFor(() => expect(save).toHaveProperty("disabled", false));
  await user.click(save);

  await waitFor(() => expect(onSave).toHaveBeenCalledOnce());
  // Emptied fields have to arrive as null; if they were merely left out, the old values could
  // stay.
  const cleared = { gddTbase: null, gddTceil: null, dryMoisture: null };
  expect(onSave).toHaveBeenCalledWith(expect.objectContaining({ ...cleared, id: corn!.id }));
  expect(sent("updateCommodity")[0]).not.toHaveProperty("isUsed");
});

it("says at the yield unit why it has to stay, until another is chosen", async () => {
  const [hay] = farm.records().list("Commodity", { name: "Alfalfa" });
  // A contract on the commodity is what makes the farm refuse another yield unit; the form itself
  // lets it through.
  const contract = { commodity: hay!.id, contractType: "CASH", quantity: 20 };
  farm.visit().create("CashContract", contract);
  const onSave = vi.fn();
  const { user } = renderScreen(
    <CommodityFormModal commodityId={hay!.id} onClose={vi.fn()} onSave={onSave} />,
  );
  await screen.findByLabelText("Commodity name");
  await choose(user, "Default yield unit", "Pound (lb)");
  const save = screen.getByRole("button", { name: "Save" });
  await waitFor(() => expect(save).toHaveProperty("disabled", false));
  await user.click(save);
  expect((await screen.findByRole("alert")).textContent).toBe(
    "Its contracts are in tons, so this unit can't change.",
  );
  // The next choice has to wait until the form can be edited again after the refused save.
  await untilEditable(farm, "updateCommodity");
  await choose(user, "Default yield unit", "Ton (ton)");
  // The refusal is looked up with the field's present value, so it goes as soon as another unit is
  // chosen, before any new save.
  expect(screen.queryByRole("alert")).toBeNull();
  await user.click(save);
  await waitFor(() => expect(onSave).toHaveBeenCalledOnce());
});

it("offers a provided list without asking for another, and no form to those who may not", async () => {
  await farm.signIn("contributor");
  // Only the fields that this test needs, hence the cast.
  const commodity = (id: number, name: string) =>
    ({ id, name, isUsed: id === 1 }) as CommodityFragment;
  const { user } = renderScreen(
    <CommodityChooserProvider
      value={{ commodities: [commodity(1, "Corn"), commodity(2, "Popcorn")] }}
    >
      <FormGroup label="Crop">
        <CommodityChooser
          commodityId={3}
          onChange={onChange}
          sanitizer={(each) => ({ ...each, isDisabled: each.id === 1 })}
        />
      </FormGroup>
    </CommodityChooserProvider>,
  );
  // Id 3 isn't in the provided list, so nothing counts as chosen and the placeholder shows.
  expect(await screen.findByText("Choose a commodity")).toBeTruthy();
  await user.type(await chooser(), "CO");
  // "CO" matches both names regardless of case. The add entry would stay for any text, so its
  // absence shows that this user isn't offered it.
  expect(optionNames()).toEqual(["Corn", "Popcorn"]);
  expect(farm.requests.map(({ operation }) => operation)).not.toContain("getCommodities");
  await user.click(screen.getByRole("option", { name: "Corn" }));
  // The sanitizer disabled Corn: it is listed, but a click on it does nothing.
  expect(onChange).not.toHaveBeenCalled();
  await user.click(screen.getByRole("option", { name: "Popcorn" }));
  expect(onChange).toHaveBeenCalledOnce();
});
