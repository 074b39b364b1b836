/*
 * Runs the purchase modal against a farm that is opened again for each test, from filling in rows
 * to storing, changing and deleting purchases. The helpers work the fields as a user would.
 * Results are read from the farm's records and requests, from the callbacks and from the toast
 * warnings collected in `notices`. Much of it is about failure: a refused row, a lost answer, and
 * a refusal that arrives when the form is gone.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { fireEvent, screen, waitFor, within } from "@testing-library/react";
import type { UserEvent } from "@testing-library/user-event";
import { beforeEach, expect, it, vi } from "vitest";
import "@/collection/graphql/units/registerEnumerations";
import { marketingClient } from "@/collection/graphql/clients";
import type { InputPurchaseFragment } from "@/collection/graphql/generated";
import { getProductPurchaseDetail } from "@/collection/graphql/products";
import { EventChannel } from "@/lib/channel";
import { PurchaseFormModal, type PurchaseFormModalProps } from "./PurchaseFormModal";

let farm: Farm;
let notices: string[] = [];
// Registered once for all tests. It pushes to whichever list `notices` holds at that moment, so
// putting in a new list before each test is enough.
EventChannel.getChannel("toast").on("warn", ({ message }) => notices.push(message));
const callbacks = { onClose: vi.fn(), onDeleteSuccess: vi.fn(), onSaveSuccess: vi.fn() };
/** All is bought that was needed, whatever the day. */
const cropYear = new Date().getFullYear() - 1;
const date = `${cropYear}-01-15`;

beforeEach(async () => {
  vi.clearAllMocks();
  notices = [];
  farm = await openFarm();
  await farm.signIn();
});

const open = (props: Partial<PurchaseFormModalProps> = {}) =>
  renderScreen(<PurchaseFormModal cropYear={cropYear} {...callbacks} {...props} />).user;
const button = (name: string) => screen.findByRole("button", { name });
/** The rules need the units, which come late. */
const enabled = async (name: string) => {
  // `getByRole` throws while the button is missing, so the wait covers a button that isn't there
  // yet as well as a disabled one.
  await waitFor(() =>
    expect(screen.getByRole("button", { name })).toHaveProperty("disabled", false),
  );
  return screen.getByRole("button", { name });
};
/**
 * Each row repeats the same labels, in the order of the rows, so `at(-1)` is the field of the last
 * row.
 */
const all = (label: string) => screen.getAllByLabelText(label);
const productNamed = (name: string) => {
  const types = ["SeedProduct", "ChemicalProduct", "FertilizerProduct"];
  return types.flatMap((type) => farm.records().list(type, { name }))[0]!;
};
/**
 * `Object()` turns a vendor of null into an empty object, so purchases without a vendor are passed
 * over instead of throwing.
 */
const stored = (vendor: string) =>
  farm
    .records()
    .list("ProductPurchase", { cropYear })
    .filter((purchase) => Object(purchase.vendor).name === vendor);
const requests = (name: string) => farm.requests.filter(({ operation }) => operation === name);

const choose = async (user: UserEvent, control: HTMLElement, option: string) => {
  // A click on a disabled control does nothing, so its release is awaited first.
  await waitFor(() => expect(control).toHaveProperty("disabled", false));
  await user.click(control);
  await user.click(await screen.findByRole("option", { name: option }));
};

/** Fills the last row. Seeds bring their unit along. */
const fill = async (user: UserEvent, name: string, amount: string, cost: string, unit?: string) => {
  await user.click(all("Input").at(-1)!);
  await user.type(all("Input").at(-1)!, name);
  // More text can follow the name within an option, so only the beginning is matched.
  await user.click(await screen.findByRole("option", { name: new RegExp(`^${name}`) }));
  if (unit) await choose(user, all("Unit").at(-1)!, unit);
  await user.type(all("Amount").at(-1)!, amount);
  await user.type(all("Cost").at(-1)!, cost);
  await choose(user, all("Rate").at(-1)!, "total");
};

const pickDay = (day = date) =>
  fireEvent.change(screen.getByLabelText("Purchase date"), { target: { value: day } });

it("stores the good rows once, and keeps the refused one with its reason", async () => {
  const user = open();
  // An empty form is incomplete, which shows in `aria-disabled`. The helper `enabled` looks at the
  // `disabled` property instead.
  expect(await button("Log purchase")).toHaveProperty("ariaDisabled", "true");
  pickDay();
  // The spaces are typed on purpose: the purchase is looked up below under "Coop" without them.
  await user.type(screen.getByLabelText("Vendor (optional)"), " Coop ");
  await fill(user, "H108-27", "12", "3468");
  await user.click(await button("Add input"));
  await fill(user, "Spring blend", "5", "105.25", "ton ton");
  const gone = productNamed("Spring blend");
  // Removed after it was chosen, so the form still holds its id and only this row is refused.
  farm.records().remove("FertilizerProduct", gone.id);
  await user.click(await enabled("Log purchases"));

  expect(await screen.findByText("This input is no longer available.")).toBeDefined();
  expect(screen.getByText(/^Logged: H108-27\./)).toBeDefined();
  expect(all("Amount").map((field) => Object(field).value)).toEqual(["5"]);
  expect(callbacks.onSaveSuccess).not.toHaveBeenCalled();
  // `SEED_80K` was never chosen here, it came with the seed.
  expect(stored("Coop")).toMatchObject([
    { amountTotal: 12, amountUnit: "SEED_80K", cost: 3468, date },
  ]);

  await user.click(await enabled("Log purchase"));
  // Two requests for the two rows and a third for the refused one. A fourth would mean that the
  // stored row was sent again.
  await waitFor(() => expect(requests("createProductPurchase")).toHaveLength(3));
  expect(stored("Coop")).toHaveLength(1);
  await user.click(screen.getByText("Close", { selector: "button" }));
  // Closing reports a success, because one of the two rows was stored.
  expect(callbacks.onSaveSuccess).toHaveBeenCalledOnce();
}, 30_000);

it("marks the vendor whose name is too long, until it is changed", async () => {
  const user = open();
  await button("Log purchase");
  pickDay();
  const vendor = screen.getByLabelText("Vendor (optional)");
  // One event sets all 300 letters, which spares typing them singly.
  fireEvent.change(vendor, { target: { value: "x".repeat(300) } });
  await fill(user, "H108-27", "12", "3468");
  await user.click(await enabled("Log purchase"));
  // The message must be the one that the vendor field itself points to, not that of a row.
  expect((await screen.findByText("This is too long")).id).toBe(
    vendor.getAttribute("aria-describedby"),
  );
  await waitFor(() => expect(document.activeElement).toBe(vendor));
  // Any change takes the message away, even though 301 letters are still too many.
  await user.type(vendor, "!");
  expect(screen.queryByText("This is too long")).toBeNull();
}, 30_000);

it("takes two equal rows as two purchases, and an unanswered one as one", async () => {
  const product = { id: productNamed("Urea").id };
  // A purchase with a product but no id opens the form for a new one, with that product already
  // chosen.
  const user = open({ purchase: { product } });
  await screen.findByText("Urea");
  pickDay();
  await user.type(screen.getByLabelText("Vendor (optional)"), "Twice");
  await choose(user, all("Unit")[0]!, "ton ton");
  await user.type(all("Amount")[0]!, "3");
  await user.type(all("Cost")[0]!, "1680");
  await choose(user, all("Rate")[0]!, "total");
  await user.click(await button("Add input"));
  await fill(user, "Urea", "3", "1680", "ton ton");

  // Without an answer the form can't know whether its two rows were stored.
  const answerAgain = farm.loseAnswer("createProductPurchase");
  // The second click of the pair must not start another save.
  await user.dblClick(await enabled("Log purchases"));
  expect(await screen.findAllByText(/^There was no answer/)).toHaveLength(2);
  answerAgain();
  await user.clear(all("Amount")[0]!);
  await user.type(all("Amount")[0]!, "4");
  await user.click(await enabled("Log purchases"));
  await waitFor(() => expect(callbacks.onSaveSuccess).toHaveBeenCalledOnce());
  // Equal rows stay two purchases, and the second save adds none: two entries, not four. The
  // changed amount belongs to the first, hence 4 before 3.
  expect(stored("Twice").map(({ amountTotal }) => amountTotal)).toEqual([4, 3]);
}, 30_000);

/**
 * Goes through the client's query, so that the modal gets a purchase in the shape of the fragment.
 * The farm must hold one for this product and year, as the first is taken unchecked.
 */
const readPurchase = async (): Promise<InputPurchaseFragment> => {
  const { data } = await marketingClient.query({
    query: getProductPurchaseDetail,
    variables: { products: [productNamed("UAN 32%").id], year: cropYear },
  });
  return data!.purchaseSummaries![0]!.purchases[0]!;
};

it("changes one purchase, and deletes it after a question", async () => {
  // Something has to be on the page while the purchase is read. The modal takes its place once
  // there is a purchase to pass in.
  const { rerender, user } = renderScreen(<p>Farm</p>);
  await screen.findByText("Farm");
  const purchase = await readPurchase();
  rerender(<PurchaseFormModal cropYear={cropYear} {...callbacks} purchase={purchase} />);
  expect(await screen.findByText(`Edit ${cropYear} Input Purchase`)).toBeDefined();
  // Editing deals with exactly one purchase, so rows can be neither added nor removed.
  expect(screen.queryByRole("button", { name: /Add input|Remove/ })).toBeNull();
  const cost = screen.getByLabelText("Cost");
  expect(cost).toHaveProperty("value", purchase.costPerUnit);
  await user.clear(cost);
  await user.type(cost, "2.05");
  const relent = farm.refuse("updateProductPurchase");
  await user.click(await enabled("Update purchase"));
  expect(await screen.findByText("This was not stored. Please try again.")).toBeDefined();
  relent();
  // The form already shows the reason, so no toast may repeat it.
  expect(notices).toEqual([]);
  await user.click(await button("Update purchase"));
  await waitFor(() => expect(callbacks.onSaveSuccess).toHaveBeenCalledOnce());
  const { productPurchase } = Object(requests("updateProductPurchase").at(-1)?.body).variables;
  // The whole purchase is sent, not just what changed. The cost was typed as text and leaves as
  // the number 2.05.
  expect(productPurchase).toEqual({
    amount: purchase.amountTotal,
    amountUnit: purchase.amountUnit,
    cost: 2.05,
    costRate: "PER_UNIT",
    cropYear,
    date: expect.stringMatching(`^${purchase.date}T`),
    id: purchase.id,
    product: purchase.product.id,
    vendor: purchase.vendor.name,
  });

  await user.click(await button("Delete"));
  const question = within(await screen.findByRole("dialog", { name: /^Are you sure/ }));
  await user.click(question.getByRole("button", { name: "Cancel" }));
  // Cancelling the question must send nothing.
  expect(requests("deleteProductPurchase")).toEqual([]);
  await user.click(await button("Delete"));
  await user.click(await button("Delete purchase"));
  await waitFor(() => expect(callbacks.onDeleteSuccess).toHaveBeenCalledOnce());
  expect(farm.records().get("ProductPurchase", purchase.id)).toBeUndefined();
}, 30_000);

it("tells of a failure after the form has gone with its page", async () => {
  const { rerender, user } = renderScreen(<p>Farm</p>);
  await screen.findByText("Farm");
  const purchase = await readPurchase();
  rerender(<PurchaseFormModal cropYear={cropYear} {...callbacks} purchase={purchase} />);
  await user.clear(await screen.findByLabelText("Cost"));
  await user.type(screen.getByLabelText("Cost"), "3");
  const arrive = farm.hold("updateProductPurchase");
  await user.click(await enabled("Update purchase"));
  await waitFor(() => expect(requests("updateProductPurchase")).toHaveLength(1));
  // The form goes while its update is still held. Nobody is left to show a reason beside the
  // purchase, so the failure has to come as a toast, unlike the refused update in the test before.
  rerender(<p>Farm</p>);
  // Removed before the held update goes on, so that the update fails because its purchase is gone.
  farm.records().remove("ProductPurchase", purchase.id);
  arrive();
  await waitFor(() => expect(notices).toEqual([expect.stringContaining("has deleted it")]));
});
