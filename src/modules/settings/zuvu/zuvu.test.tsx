/*
 * Takes the farm's form through two saves, first to Canada and then to Germany, and compares the
 * screen with the stored record.
 */
import { openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen, waitFor } from "@testing-library/react";
import { expect, it } from "vitest";
import { Zuvu } from "./Zuvu";

it("moves the farm to another country, and keeps what somebody else has changed", async () => {
  const farm = await openFarm();
  await farm.signIn();
  // A function, so that each call reads the record afresh.
  const stored = () => farm.records().list("Enterprise")[0];
  const { user } = renderScreen(<Zuvu />);
  const save = await screen.findByRole("button", { name: "Save Changes" });
  const acres = screen.getByLabelText("Harvested acres");
  await user.clear(acres);
  await user.type(acres, "45.78");
  await user.click(save);
  await screen.findByText("Acreage must be a whole number");
  await user.clear(acres);
  // The space between the digits is accepted and 2600 is stored, whereas 45.78 was refused above.
  await user.type(acres, "2 600");

  await user.selectOptions(screen.getByLabelText("Country"), "Canada");
  const province = screen.getByLabelText("Province");
  expect(province).toHaveProperty("value", "");
  await user.selectOptions(province, "Saskatchewan");
  // Changes the phone behind the open form. The save must not put the old number back, and the
  // field has to show the new one afterwards.
  farm.records().update("Enterprise", stored().id, { phone: "515-555-0199" });
  await user.click(save);
  await waitFor(() =>
    expect(stored()).toMatchObject({ acreage: 2600, country: "CA", state: "SK" }),
  );
  await waitFor(() =>
    expect(screen.getByLabelText("Phone number")).toHaveProperty("value", "515-555-0199"),
  );

  await user.selectOptions(screen.getByLabelText("Country"), "Germany");
  expect(screen.queryByLabelText(/State|Province/)).toBeNull();
  await user.click(save);
  // The state emptied by the change of country is stored as null.
  await waitFor(() => expect(stored()).toMatchObject({ country: "DE", state: null }));
  expect(stored()).toMatchObject({ phone: "515-555-0199" });
});
