/*
 * Drives the crop form the way a user does, on a page that shows the crop year and its fields,
 * against a sample farm that records requests and can refuse them or lose their answers. Each test
 * opens the form through a mutation, fills it in and saves, then compares three things: what the
 * page says, what the farm has stored and what the opener was told. The mocks are shared by all
 * tests and are cleared before each one.
 */
import { type Farm, openFarm } from "@test/farm";
import { findWindow, renderScreen } from "@test/render";
import { screen, waitFor } from "@testing-library/react";
import type { UserEvent } from "@testing-library/user-event";
import { beforeEach, expect, it, vi } from "vitest";
import { useYearFieldCrops } from "@/collection/graphql/fieldCrops";
import type { FieldCropFragment } from "@/collection/graphql/generated";
import { withCropMutation } from "@/hoc";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { EventChannel } from "@/lib/channel";
import type { CropMutation } from ".";
// Loaded ahead, as a test waits less long than a user.
import "./CropDialog";

const thisYear = new Date().getFullYear();
/** Nothing grows on the sample farm by then. */
const year = thisYear + 2;

let farm: Farm;
const onUpdate = vi.fn();
const onClose = vi.fn();
/**
 * Together with takeBack this listens on the toast channel: warn hears of each warning, takeBack
 * of one that is settled because a later try has worked.
 */
const warn = vi.fn();
const takeBack = vi.fn();

beforeEach(async () => {
  vi.clearAllMocks();
  sessionStorage.clear();
  farm = await openFarm();
  await farm.signIn();
  const channel = EventChannel.getChannel("toast");
  channel.on("settled", takeBack);
  return channel.on("warn", warn);
});

/**
 * Takes the first record of that name, and throws when there is none, so a wrong name fails at
 * once.
 */
const find = (type: string, name: string) => farm.records().list(type, { name })[0].id;
const storedCrops = (cropYear = year) => farm.records().list("Crop", { cropYear });
/**
 * The variables of each request for one operation, in the order they were sent. Object() turns a
 * missing body into an empty object, so reading from it doesn't throw.
 */
const sent = (operation: string) =>
  farm.requests.flatMap((request) =>
    request.operation === operation ? [Object(request.body).variables] : [],
  );

type OpenForm = (mutation: CropMutation, crops: FieldCropFragment[]) => void;

/** A page that lists the fields with a crop in its year, and opens the form. */
const open = async (openForm: OpenForm) => {
  // The output element has the role "status", by which the tests find the line with year and field
  // names.
  const Screen = withCropMutation((mutation) => {
    const [cropYear, setCropYear] = useCurrentCropYear();
    const { crops } = useYearFieldCrops();
    return (
      <>
        <output>{`${cropYear}: ${crops.map(({ field }) => field.name).join(", ")}`}</output>
        <button type="button" onClick={() => openForm(mutation, crops)}>
          Open
        </button>
        <button type="button" onClick={() => setCropYear(thisYear)}>
          This year
        </button>
      </>
    );
  });
  const { user } = renderScreen(<Screen />);
  // The page has to list this year's crops before the form opens, because openForm gets the list
  // as it stands at that press. The edit tests look for their crop in it.
  await user.click(await screen.findByText("This year"));
  await screen.findByText(/: Home Quarter/);
  await user.click(screen.getByText("Open"));
  await findWindow();
  return user;
};

/**
 * The button must be on the page already; only its being enabled is waited for. This looks at the
 * disabled property alone, not at ariaDisabled, which marks a form with something missing.
 */
const click = async (user: UserEvent, name: string) => {
  const button = screen.getByRole("button", { name });
  await waitFor(() => expect(button).toHaveProperty("disabled", false));
  await user.click(button);
};
const chooseCommodity = async (user: UserEvent, name: string) => {
  const chooser = await screen.findByRole("combobox", { name: "Commodity" });
  await waitFor(() => expect(chooser).toHaveProperty("disabled", false));
  await user.click(chooser);
  await user.click(await screen.findByRole("option", { name }));
};
/**
 * Also serves to wait until a failed try is over and the form can be used again.
 */
const canSave = () =>
  waitFor(() =>
    expect(screen.getByRole("button", { name: "Save crop" })).toHaveProperty("disabled", false),
  );
/**
 * Compares the whole line, so a field too many or another order of names fails as well.
 */
const pageTells = (text: string) =>
  waitFor(() => expect(screen.getByRole("status").textContent).toBe(text));
const isClosed = () => waitFor(() => expect(screen.queryByRole("dialog")).toBeNull());

// Two fields go out in a single request, with one crop for each.
it("adds a crop to several fields at once, and the page goes to its year", async () => {
  const fieldIds = ["Pond Field", "Home Quarter"].map((name) => find("Field", name));
  const user = await open(({ createCrop }) =>
    createCrop(fieldIds, { cropYear: year }, { onClose, onUpdate }),
  );
  expect(screen.getByRole("dialog", { name: `Add ${year} crop` })).toBeTruthy();
  await chooseCommodity(user, "Oats");
  await click(user, "Save crop");

  await isClosed();
  await pageTells(`${year}: Home Quarter, Pond Field`);
  const crop = { commodityId: find("Commodity", "Oats"), cropYear: year };
  // The crops are expected by ascending field id, whatever the order in which the opener named the
  // fields.
  expect(sent("CreateFieldCrop")).toEqual([
    {
      crops: fieldIds
        .sort((a, b) => a - b)
        .map((fieldId) => ({ ...crop, fieldId, geometry: null, geometricCircumference: null })),
    },
  ]);
  // Two crops are stored, but the opener hears of the first one only.
  expect(onUpdate).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ field: expect.objectContaining({ name: "Home Quarter" }) }),
  );
  expect(onClose).toHaveBeenCalledOnce();
});

// A refused request stores nothing. The page stays at this year, as the year changes only after a
// successful save.
it("keeps form and year after a failure, of which the user hears once", async () => {
  const user = await open(({ createCrop }) =>
    createCrop(find("Field", "Pond Field"), { cropYear: year }, { onUpdate }),
  );
  await chooseCommodity(user, "Oats");
  farm.refuse("CreateFieldCrop");
  await click(user, "Save crop");
  await waitFor(() =>
    expect(warn).toHaveBeenCalledWith({ message: "An unexpected error occurred" }),
  );
  await canSave();
  expect(screen.getByRole("status").textContent).toContain(`${thisYear}: `);
  expect(storedCrops()).toEqual([]);
  expect(warn).toHaveBeenCalledOnce();
  expect(onUpdate).not.toHaveBeenCalled();
});

// A lost answer means that the farm has stored the crop while the form takes the try for a
// failure. The second try, now with 30 acres of Soybeans, has to change that crop instead of
// adding another.
it("stores a crop once when the first answer is lost, with what the form says by then", async () => {
  const user = await open(({ createCrop }) =>
    createCrop(find("Field", "Pond Field"), { cropYear: year }, { onUpdate }),
  );
  await chooseCommodity(user, "Oats");
  const relent = farm.loseAnswer("CreateFieldCrop");
  await click(user, "Save crop");
  await waitFor(() => expect(warn).toHaveBeenCalledOnce());
  relent();
  const area = screen.getByRole("textbox", { name: "Crop area" });
  await user.clear(area);
  await user.type(area, "30");
  await chooseCommodity(user, "Soybeans");
  await canSave();
  await click(user, "Save crop");
  await isClosed();
  // The warning of the first try is withdrawn once the second has worked.
  expect(takeBack).toHaveBeenCalledOnce();
  await pageTells(`${year}: Pond Field`);
  const commodity = find("Commodity", "Soybeans");
  expect(storedCrops()).toEqual([expect.objectContaining({ acreage: 30, commodity })]);
  // The first try never got as far as the opener, so the one call carries the final area.
  expect(onUpdate).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ acreage: 30 }));
});

// The farm goes from Oats on two fields, through a second try with Soybeans on Pond Field alone,
// to Oats on that one field. The crop on Home Quarter, stored by the first try, has to be gone in
// the end.
it("leaves nothing of earlier tries on fields that were taken out since", async () => {
  const [pond, quarter] = ["Pond Field", "Home Quarter"].map((name) => find("Field", name));
  const user = await open(({ createCrop }) => createCrop([pond, quarter], { cropYear: year }));
  const saveInVain = async (operation: string) => {
    const relent = farm.loseAnswer(operation);
    // The helper runs twice in this test, and each time waits for exactly one new warning.
    warn.mockClear();
    await canSave();
    await click(user, "Save crop");
    await waitFor(() => expect(warn).toHaveBeenCalledOnce());
    relent();
    await canSave();
  };
  await chooseCommodity(user, "Oats");
  await saveInVain("CreateFieldCrop");
  expect(storedCrops()).toHaveLength(2);

  await user.click(screen.getByRole("button", { name: /^Remove Home Quarter/ }));
  await chooseCommodity(user, "Soybeans");
  // The crop is there since the first try, so this one is sent as an edit, and it is that answer
  // which gets lost.
  await saveInVain("editFieldCrop");
  await chooseCommodity(user, "Oats");
  await canSave();
  await click(user, "Save crop");
  await isClosed();
  const commodity = find("Commodity", "Oats");
  expect(storedCrops()).toEqual([expect.objectContaining({ commodity, field: pond })]);
});

// The second form knows nothing of the tries of the first. It has to find the stored Oats among
// the crops of the year, and then refuses to save the same commodity on that field.
it("doesn't offer a stored crop again when the form is closed after a lost answer", async () => {
  const openForm: OpenForm = ({ createCrop }) =>
    createCrop(find("Field", "Pond Field"), { cropYear: year });
  const user = await open(openForm);
  await chooseCommodity(user, "Oats");
  const relent = farm.loseAnswer("CreateFieldCrop");
  await click(user, "Save crop");
  await waitFor(() => expect(warn).toHaveBeenCalledOnce());
  relent();
  await canSave();
  await click(user, "Cancel");
  await isClosed();
  await user.click(screen.getByText("Open"));
  await chooseCommodity(user, "Oats");
  expect(screen.getByRole("button", { name: "Save crop" })).toHaveProperty("ariaDisabled", "true");
  expect(storedCrops()).toHaveLength(1);
});

// Here the crops are stored and only the opener's callback fails, once. The form stays open, and
// saving again calls the opener a second time without adding to the two crops.
it("adds crops only once when their opener fails, and tells it again", async () => {
  const fieldIds = ["Pond Field", "Home Quarter"].map((name) => find("Field", name));
  onUpdate.mockRejectedValueOnce(new Error("No such activity"));
  const user = await open(({ createCrop }) =>
    createCrop(fieldIds, { cropYear: year }, { onUpdate }),
  );
  await chooseCommodity(user, "Oats");
  await click(user, "Save crop");
  await waitFor(() =>
    expect(warn).toHaveBeenCalledWith({ message: "An unexpected error occurred" }),
  );
  await canSave();
  await click(user, "Save crop");
  await isClosed();
  expect(storedCrops()).toHaveLength(2);
  expect(onUpdate).toHaveBeenCalledTimes(2);
});

/**
 * Opens nothing when the page lists no crop on that field; the test then fails while it waits for
 * the form.
 */
const editCropOf = (name: string) => (mutation: CropMutation, crops: FieldCropFragment[]) => {
  const crop = crops.find(({ field }) => field.name === name);
  if (crop) mutation.editCrop(crop, { onClose });
};

it("takes an edited crop to the list of its new year, and leaves the others alone", async () => {
  const user = await open(editCropOf("Seed Plot"));
  const area = screen.getByRole("textbox", { name: "Crop area" });
  await user.clear(area);
  // A form with a single field needs an area above zero, so an emptied one can't be saved.
  expect(screen.getByRole("button", { name: "Save crop" })).toHaveProperty("ariaDisabled", "true");
  await user.type(area, "7.5");
  await user.selectOptions(screen.getByLabelText("Harvest year"), `${year}`);
  await canSave();
  await click(user, "Save crop");
  await isClosed();
  await pageTells(`${year}: Seed Plot`);
  // The array has to match in length too, so this also proves that the new year holds just one
  // crop.
  expect(storedCrops()).toMatchObject([{ acreage: 7.5 }]);
  expect(sent("editFieldCrop")).toHaveLength(1);
  expect(sent("CreateFieldCrop")).toEqual([]);
});

it("deletes a crop once the user is sure", async () => {
  const user = await open(editCropOf("Seed Plot"));
  await click(user, "Delete crop");
  expect(
    screen.getByText("This will delete this crop and all of its associated data."),
  ).toBeTruthy();
  // The form stays open beneath the question, so there are two such buttons, the form's own first.
  const [cancelForm, cancelQuestion] = screen.getAllByText("Cancel");
  await user.click(cancelQuestion);
  // Turning the question down closes the question alone and doesn't count as closing the form.
  expect(cancelForm.isConnected).toBe(true);
  expect(onClose).not.toHaveBeenCalled();

  await click(user, "Delete crop");
  await click(user, "DELETE");
  await isClosed();
  expect(onClose).toHaveBeenCalledOnce();
  await waitFor(() => expect(screen.getByRole("status").textContent).not.toContain("Seed Plot"));
  expect(storedCrops(thisYear).some((crop) => crop.field === find("Field", "Seed Plot"))).toBe(
    false,
  );
});

// The first request deletes the crop, but its answer is lost and the question stays open. The
// second press finds no crop any more, and that has to close the form without another warning.
it("counts a crop that has gone already as deleted", async () => {
  const user = await open(editCropOf("Seed Plot"));
  const relent = farm.loseAnswer("deleteFieldCrop");
  await click(user, "Delete crop");
  await click(user, "DELETE");
  await waitFor(() => expect(warn).toHaveBeenCalledOnce());
  relent();
  await click(user, "DELETE");
  await isClosed();
  expect(warn).toHaveBeenCalledOnce();
  await waitFor(() => expect(screen.getByRole("status").textContent).not.toContain("Seed Plot"));
});
