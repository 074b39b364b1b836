/*
 * Tries the consent page against a test farm that answers its requests and keeps the records the
 * tests look into. Every test begins with a newly opened farm, a signed-in user and no notices.
 * They follow an answer that arrives, refusals with and without a reason, and an answer that is
 * carried out but lost on its way back.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen, waitFor } from "@testing-library/react";
import { beforeEach, expect, it } from "vitest";
import { useEnterpriseFeature } from "@/hooks";
import { EventChannel } from "@/lib/channel";
import { sampleConsentToken } from "../../../server/sample/advisor";
import { ConsentPage } from "./ConsentPage";

let farm: Farm;
const notices: string[] = [];
EventChannel.getChannel("toast").on("warn", ({ message }) => notices.push(message));

beforeEach(async () => {
  // Emptied in place, because the listener above is registered once and goes on pushing into this
  // very array.
  notices.length = 0;
  farm = await openFarm();
  await farm.signIn();
});

/**
 * The farm knows a request by its method and path. The same name finds the request sent and makes
 * it fail.
 */
const consent = "POST /v2.0/users/zenthra_plus/consent";
/**
 * Only the first test passes these flags; the second sees the page's own name for a nameless
 * programme.
 */
const flags = {
  "zuvu-advisor-config": {
    ...{ id: "BRANTWICK", isEnabled: true, name: "Brantwick", nav: { tabTitle: "Zenthra Plus" } },
    ...{ programName: "Zenthra Plus", urls: { customerManagement: "https://advisor.example.com" } },
  },
};
/**
 * Looks at the farm's record, not at the screen, and so tells what the server has made of the
 * answer.
 */
const isMember = () =>
  farm
    .visit()
    .records.list<{ features: string[] }>("Enterprise")[0]
    .features.includes("zenthra_plus");

/** As the other screens know it. */
const Membership = () => <p>{useEnterpriseFeature("zenthra_plus") ? "Member" : "No member"}</p>;

it("sends the last answer, and says what comes of it", async () => {
  const page = (
    <>
      <ConsentPage token={sampleConsentToken} />
      <Membership />
    </>
  );
  const { user } = renderScreen(page, { flags });
  // Membership has to show before the denial, or "No member" further down would prove no change.
  await screen.findByText("Member");
  const submit = await screen.findByRole("button", { name: "Submit" });
  expect(submit).toHaveProperty("disabled", true);
  await user.click(screen.getByLabelText("I ACCEPT the Zenthra Plus request to access my account"));
  // The second choice must replace the first: the body checked at the end carries consent false.
  await user.click(screen.getByLabelText("I DENY the Zenthra Plus request to access my account"));
  await user.click(submit);
  expect(await screen.findByText("Thank You For Confirming")).toBeDefined();
  expect(screen.queryByRole("radio")).toBeNull();
  expect(isMember()).toBe(false);
  await screen.findByText("No member");
  // Without a matching request the empty object leaves the body undefined, so the comparison below
  // fails instead of the destructuring.
  const { body } = farm.requests.find(({ operation }) => operation === consent) ?? {};
  expect(body).toEqual({ token: sampleConsentToken, consent: false });
});

it("keeps the answer after a failure, for a second try", async () => {
  const { user } = renderScreen(<ConsentPage token={sampleConsentToken} />);
  const press = async () => user.click(await screen.findByRole("button", { name: "Submit" }));
  await user.click(await screen.findByLabelText(/^I DENY the Your advisor program request/));
  const relent = farm.fail(consent, 400, { message: "The programme is full." });
  await press();
  await waitFor(() => expect(notices).toEqual(["The programme is full."]));
  // This refusal has no message, so the page falls back to its general text.
  farm.fail(consent, 400, {});
  await press();
  await waitFor(() => expect(notices[1]).toBe("Failed to submit. Please try again later."));
  relent();

  // The server does as asked, nobody hears of it, and the user thinks better of it.
  const hear = farm.loseAnswer(consent);
  await press();
  await waitFor(() => expect(notices).toHaveLength(3));
  // The denial has taken effect although the page reported a failure. Accepting afterwards must
  // therefore undo it, not merely repeat it.
  expect(isMember()).toBe(false);
  hear();
  await user.click(await screen.findByLabelText(/^I ACCEPT/));
  await press();
  expect(await screen.findByText("Getting Started")).toBeDefined();
  expect(isMember()).toBe(true);
});

// An empty token is what the route hands over when the link carries none.
it("tells why the server refuses", async () => {
  const { user } = renderScreen(<ConsentPage token="" />);
  await user.click(await screen.findByLabelText(/^I ACCEPT/));
  await user.click(screen.getByRole("button", { name: "Submit" }));
  await waitFor(() => expect(notices[0]).toContain("This request is unknown."));
});
