/*
 * Drives the report list and the page of a single report against a farm whose server answers can
 * be made to fail, held back or replaced. Each test starts with a newly opened, signed-in farm.
 * Where a test changes an answer, it does so before the page asks for it. What was asked is read
 * back from the requests that the farm has recorded, and what came of it from the screen.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen, waitFor } from "@testing-library/react";
import { beforeEach, expect, it } from "vitest";
import "@/collection/graphql/units/registerEnumerations";
import { ReportListPage } from "./ReportListPage";
import { ReportPage } from "./ReportPage";

const DEFINITIONS = "GET /v2.0/planner/reports/definitions";
const RUN = "GET /v2.0/planner/reports/download";

let farm: Farm;

beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
});

/**
 * Parses the recorded addresses anew at each call, so a test may change the parameters it gets
 * without touching the request itself.
 */
const questions = () =>
  farm.requests
    .filter(({ operation }) => operation === RUN)
    .map(({ request }) => new URL(request.url).searchParams);
/**
 * Throws while no column header is drawn, so a test has to wait for the table first.
 */
const headings = () => screen.getAllByRole("columnheader").map((one) => one.textContent);

it("lists the reports that are ready, also after a failure", async () => {
  const report = { formats: [], parameters: [], type: "tabular" };
  const restore = farm.fail(DEFINITIONS);
  const { user } = renderScreen(<ReportListPage />);
  const retry = await screen.findByRole("button", { name: "Try again" });
  restore();
  // Status 200 with a body makes this an ordinary answer, which the retry then receives.
  farm.fail(DEFINITIONS, 200, [
    { ...report, beta: true, description: "Soon", id: 1, title: "Unfinished" },
    { ...report, description: "What was sold", id: "a/b", title: "Sales" },
  ]);
  await user.click(retry);
  const link = await screen.findByRole("link", { name: "Sales" });
  // The slash in the id "a/b" has to be encoded, or the address would have one segment more.
  expect(link.getAttribute("href")).toBe("#reports/a%2Fb");
  expect(screen.queryByText("Unfinished")).toBeNull();
});

it("loads a report with what was chosen, and offers that as files", async () => {
  const { user } = renderScreen(<ReportPage id="activities" />);
  const load = await screen.findByRole("button", { name: "Load report" });
  expect(screen.getByText(/click the load report button/)).toBeTruthy();
  expect(questions()).toHaveLength(0);

  await user.click(screen.getByRole("checkbox", { name: "Notes" }));
  await user.click(screen.getByRole("checkbox", { name: "Include planned work" }));
  await user.click(load);
  expect(await screen.findByText(/^Showing \d+ results$/)).toBeTruthy();
  expect(headings()).toContain("Activity");
  expect(headings()).not.toContain("Notes");

  // This choice comes after loading. The file's link must still match the question that was
  // loaded, so it may not show up there.
  await user.click(screen.getByRole("checkbox", { name: "People" }));
  await user.click(screen.getByRole("button", { name: "Download" }));
  const file = await screen.findByRole("link", { name: "PDF" });
  const [question] = questions();
  expect(question.get("planned")).toBe("true");
  question.set("format", "pdf");
  expect(file.getAttribute("href")).toBe(`/v2.0/planner/reports/download?${question}`);
});

it("says that there are no crops only where the server does", async () => {
  const { user } = renderScreen(<ReportPage id="crop-position" />);
  farm.disconnect(RUN);
  await user.click(await screen.findByRole("button", { name: "Load report" }));
  await screen.findByText("Error Loading Report");
  farm.fail(RUN, 404);
  await user.click(screen.getByRole("button", { name: "Try again" }));
  await screen.findByText("No crops available");
});

it("shows the answer to the last question only, and says when there is none", async () => {
  const { user } = renderScreen(<ReportPage id="activities" />);
  const load = await screen.findByRole("button", { name: "Load report" });
  const release = farm.hold(RUN);
  await user.click(load);
  await screen.findByText("Your report is loading. This may take up to 30 seconds.");
  // The first question must be on its way before the failure is set, which is meant for the
  // second.
  await waitFor(() => expect(questions()).toHaveLength(1));
  const restore = farm.fail(RUN);
  await user.click(load);
  await screen.findByText("Error Loading Report");
  release();
  restore();
  expect(farm.requests.filter(({ operation }) => operation === RUN)[0].request.signal.aborted).toBe(
    true,
  );
  // The held answer is free by now, but it belongs to the aborted first question and may not draw
  // a table.
  expect(screen.queryByRole("table")).toBeNull();
  await user.click(load);
  expect(await screen.findByRole("table")).toBeTruthy();
});
