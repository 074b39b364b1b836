/*
 * Runs the whole survey page against a test farm, from the choices made on screen to the request
 * sent, the statistics and the page opened next. The setup signs in and clears earlier answers, so
 * a test starts as a new user unless it sets a use type itself. Navigation and tracking are spied
 * on, and their recorded calls are cleared after each test.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen, waitFor } from "@testing-library/react";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { History } from "@/lib/history";
import { ONBOARDING_SURVEY_SUBMIT } from "@/lib/metrics";
import { Survey } from "./Survey";

/**
 * Both spies replace the real call, so no test leaves the page or sends statistics.
 */
const navigate = vi.spyOn(History, "navigate").mockReturnValue(true);
const track = vi.spyOn(ONBOARDING_SURVEY_SUBMIT, "track").mockReturnValue(undefined);
let farm: Farm;

/**
 * Changes the record of the first enterprise. It has to run before the page is rendered, since the
 * page decides once whether to open.
 */
const setUseType = (useType: string | null) => {
  const [{ id }] = farm.records().list("Enterprise");
  farm.records().update("Enterprise", id, { useType });
};
const next = () => screen.getByRole("button", { name: "Next" });
const isNextDisabled = () => next().matches(":disabled");
/**
 * Gives the body of the first updateEnterprise request, or undefined if none was sent.
 */
const findSent = () =>
  farm.requests.find(({ operation }) => operation === "updateEnterprise")?.body;

beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
  setUseType(null);
  // Nobody has used the app yet.
  for (const { id } of farm.records().list("PersonalConfig"))
    farm.records().remove("PersonalConfig", id);
});
afterEach(() => {
  // Clears the recorded calls but leaves the spies in place. Without it a count such as
  // toHaveBeenCalledOnce would include earlier tests.
  vi.clearAllMocks();
});

const openSurvey = async () => {
  const { user } = renderScreen(<Survey />);
  // Waits for the dropdown, which appears once the enterprise and the enum's options have loaded.
  const useType = await screen.findByLabelText("I want to use Graindel Zuvu for my");
  return { choose: (label: string) => user.selectOptions(useType, label), user };
};

it("stores a farmer's answers, counts them, and goes on to the first field", async () => {
  const { choose, user } = await openSurvey();
  await choose("Zuvu");
  await user.click(screen.getByLabelText(/^Seeing the profit/));
  await user.click(screen.getByLabelText(/^Assigning work/));
  // The second click takes the tick back, which leaves assign_work as false rather than missing.
  await user.click(screen.getByLabelText(/^Assigning work/));
  // A use case is ticked, but a farmer without acreage may not go on yet.
  expect(isNextDisabled()).toBe(true);
  await user.type(screen.getByLabelText("The number of acres I farm is:"), "639.6");
  await user.click(next());

  const options = { see_profit: true, assign_work: false };
  // Compares the full list of calls, so a second navigation would fail the test too.
  await waitFor(() =>
    expect(navigate.mock.calls).toEqual([["fields/add", { replace: true, trigger: true }]]),
  );
  // 639.6 acres as typed are stored as 640.
  expect(findSent()).toMatchObject({
    variables: { enterprise: { acreage: 640, options, useType: "FARMER" } },
  });
  expect(track).toHaveBeenCalledWith({
    context: { traits: { use_type: "FARMER", ...options } },
    properties: { acreage_claimed: 640, email: "ruth@example.com" },
  });
});

it("forgets the acreage of who turns out to be no farmer, and moves on even if the save fails", async () => {
  // Makes the save fail, to show that the user gets on regardless.
  farm.fail("updateEnterprise");
  const { choose, user } = await openSurvey();
  await choose("Zuvu");
  await user.type(screen.getByLabelText("The number of acres I farm is:"), "640");
  await choose("Ranch / Pastureland");
  // Choosing the placeholder changes nothing: "RANCHER" is still what gets sent.
  await choose("Select...");
  await user.click(screen.getByLabelText(/^Marketing my grain/));
  await user.click(next());

  await waitFor(() => expect(navigate).toHaveBeenCalledOnce());
  expect(findSent()).toMatchObject({
    variables: { enterprise: { options: { market_grain: true }, useType: "RANCHER" } },
  });
  // Searches the whole body, because toMatchObject would let an extra acreage pass.
  expect(JSON.stringify(findSent())).not.toContain("640");
  // Tracking comes after the awaited save, so a failed one is not counted.
  expect(track).not.toHaveBeenCalled();
});

it("lets those pass who have answered before", async () => {
  // Any stored use type keeps the survey shut, and the page goes on as soon as it opens.
  setUseType("OTHER");
  renderScreen(<Survey />);
  await waitFor(() =>
    expect(navigate).toHaveBeenCalledWith("fields/add", { replace: true, trigger: true }),
  );
  expect(screen.queryByRole("button", { name: "Next" })).toBeNull();
});
