/*
 * Tests the activity list from its plain functions up to the whole page. The first two groups feed
 * small made-up activities to the filters, the address conversion, the grouping and the cost sums,
 * with a fixed day as today. The last group renders the page on a test farm, acts as a user would,
 * and checks the screen, the address and the farm's stored records.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { openViewport } from "@test/viewport";
import { screen, waitFor, within } from "@testing-library/react";
import { beforeEach, describe, expect, it, test } from "vitest";
import { describeStatus } from "@/components/activity/list";
import { parse, stringify } from "@/lib/query-string";
import {
  type ActivityFilters,
  getDefaultActivityFilters,
  readFilters,
  toAddress,
} from "./filters/ActivityFilters";
import { filterActivities } from "./filters/filterActivities";
import { ActivityIndexPage } from "./list/ActivityIndexPage";
import { groupActivities, perAcreActivityCost, sumActivityAcreageBy } from "./list/groupActivities";
import type { ListedActivity } from "./list/useAugmentedActivities";
import "./filters/ActivityFilterModal";

/**
 * Fixed, so that planned work of January 1 is overdue and that of January 3 is not, whenever the
 * tests run.
 */
const today = "2020-01-02";

/** An activity with only what the case is about. */
const activity = (values: object): ListedActivity => {
  const plain = {
    id: 1,
    acreage: 10,
    crop: { id: 1, acreage: 10, commodity: { id: 1, name: "Corn" } },
    date: "2020-01-01",
    field: { id: 1, acreage: 10, name: "Home" },
    implements: [],
    inputs: [],
    isAAR: false,
    isMachineData: false,
    people: [],
    status: "DONE",
    totalCostTotal: "0",
    tractors: [],
    type: null,
    ...values,
  };
  // The status is described from the merged values and spread last, so what it derives wins. The
  // cast is needed because only the fields that the cases use are there.
  return { ...plain, ...describeStatus(plain, today) } as unknown as ListedActivity;
};

/**
 * Starts from the default filters, so only the given changes can narrow the list.
 */
const filter = (changes: Partial<ActivityFilters>, ...activities: ListedActivity[]) =>
  filterActivities(activities, { ...getDefaultActivityFilters("category"), ...changes });
const idsOf = (activities: readonly ListedActivity[]) => activities.map(({ id }) => id);

describe("filters", () => {
  // The implement and the tractor share id 4 on purpose: a filter that ignored the kind of
  // equipment would find both activities.
  const work = [
    activity({ id: 1, date: "2020-01-01", status: "PLANNED", people: [{ id: 1 }, { id: 2 }] }),
    activity({ id: 2, date: "2020-01-03", status: "PLANNED", implements: [{ id: 4 }] }),
    activity({ id: 3, status: "COMPLETED", isAAR: true, tractors: [{ id: 4 }] }),
    activity({
      id: 4,
      status: "CANCELLED",
      isMachineData: true,
      machineDataProviders: ["JOHN_DEERE"],
    }),
  ];

  // Each case pairs the changed filters with the ids that stay. Cancelled work stays only while no
  // status is asked for. The search " hOm " finds the field "Home" despite its spaces and
  // capitals, and "(" must be taken as plain text, since as a regular expression it would throw.
  test.each<[Partial<ActivityFilters>, number[]]>([
    [{}, [1, 2, 3, 4]],
    [{ status: ["OVERDUE"] }, [1]],
    [{ status: ["PLANNED"] }, [2]],
    [{ status: ["PLANNED", "OVERDUE", "DONE"] }, [1, 2, 3]],
    [{ status: ["CANCELLED"] }, []],
    [{ startDate: "2020-01-02" }, [2]],
    [{ endDate: "2020-01-01", people: [2] }, [1]],
    [{ equipment: [{ __typename: "Tractor", id: 4 }] }, [3]],
    [{ sources: ["MANUAL"] }, [1, 2]],
    [{ sources: ["AAR", "JOHN_DEERE"] }, [3, 4]],
    [{ type: [7] }, []],
    [{ search: " hOm " }, [1, 2, 3, 4]],
    [{ search: "(" }, []],
  ])("%o keeps %o", (changes, ids) => {
    const { appliedFilterCount, filteredActivities } = filter(changes, ...work);
    expect(idsOf(filteredActivities)).toEqual(ids);
    // The search doesn't count as an applied filter, while an end date together with people counts
    // as two.
    expect(appliedFilterCount).toBe(Object.keys(changes).filter((key) => key !== "search").length);
  });

  it("are read from the address as they were written, and nothing else is", () => {
    const filters: ActivityFilters = {
      ...getDefaultActivityFilters("status"),
      crops: [1, 6191],
      endDate: "2021-10-31",
      equipment: [
        { __typename: "Implement", id: 1 },
        { __typename: "Tractor", id: 1 },
      ],
      sources: ["AAR"],
    };
    const address = stringify(toAddress({ ...filters, search: "corn" }));
    // "%5B" and "%5D" are the encoded brackets of `crops[0]` and `crops[1]`.
    expect(address).toContain("crops%5B0%5D=1&crops%5B1%5D=6191&endDate=2021-10-31");
    expect(address).not.toContain("corn");
    // The fallback given is "category", yet the filters made with "status" come back, so the
    // address carries that choice as well.
    expect(readFilters(parse(address), "category")).toEqual(filters);

    // An address may be written by hand. The huge index must yield a plain list of one, "x" and
    // the incomplete date are dropped, a single 7 becomes a list, "done" is put in capitals, and
    // the search is ignored.
    const foreign = "status=done&crops[999999999]=1&crops[1]=x&startDate=12&fields=7&search=a";
    expect(readFilters(parse(foreign), "category")).toEqual({
      ...getDefaultActivityFilters("category"),
      crops: [1],
      fields: [7],
      status: ["DONE"],
    });
  });
});

describe("groups", () => {
  const tilling = { id: 1, category: "TILLING" };
  // Activities 1, 2 and 4 share a date, which shows how ties are ordered; 4 has no type and so no
  // category.
  const list = [
    activity({ id: 1, type: tilling }),
    activity({ id: 2, type: { id: 2, category: "FERTILIZING" }, field: { id: 2, name: "9" } }),
    activity({ id: 3, date: "2020-01-05", type: tilling, field: { id: 3, name: "10" } }),
    activity({ id: 4 }),
  ];

  // An unknown criterion groups by category. Field names are ordered as text, so "10" comes before
  // "9". By date there is a single group, and activities of the same day keep their order from the
  // list in both directions: 1, 2, 4.
  test.each<[string, [string, number[]][]]>([
    [
      "anything",
      [
        ["FERTILIZING", [2]],
        ["TILLING", [3, 1]],
        ["Unknown", [4]],
      ],
    ],
    [
      "fieldName",
      [
        ["10", [3]],
        ["9", [2]],
        ["Home", [1, 4]],
      ],
    ],
    ["date", [["Date", [3, 1, 2, 4]]]],
    ["dateAsc", [["Date", [1, 2, 4, 3]]]],
  ])("follow %s", (criterion, groups) => {
    expect(groupActivities(list, criterion).map(([name, each]) => [name, idsOf(each)])).toEqual(
      groups,
    );
  });

  it("tell the cost of an acre", () => {
    const costs = [
      activity({ acreage: 123, totalCostTotal: "2460" }),
      activity({ acreage: 987, totalCostTotal: "19740" }),
      activity({ acreage: 500, totalCostTotal: "15000", field: { id: 2, acreage: 30 } }),
    ];
    // The costs add up to 37200 and the acres to 1610, which makes 23.105… and is rounded to
    // 23.11.
    expect(perAcreActivityCost(costs)).toBe(23.11);
    // An acreage passed in replaces the sum; zero must give 0 and not Infinity.
    expect(perAcreActivityCost(costs, 0)).toBe(0);
    // A field counts once however many activities it has: 10 for the first two together and 30 for
    // the third.
    expect(sumActivityAcreageBy(costs, "field")).toBe(40);
  });
});

describe("the page", () => {
  let farm: Farm;
  // A fresh farm and a bare address for each case, because the page writes its filters into the
  // hash and the cases change stored records.
  beforeEach(async () => {
    farm = await openFarm();
    await farm.signIn();
    openViewport();
    window.location.hash = "#activity";
  });

  // `getByText` throws unless exactly one element matches, so this works only while a single count
  // is on the screen.
  const countListed = () =>
    Number.parseInt(screen.getByText(/^\d+ activit(y|ies)$/).textContent, 10);

  it("offers no deletion to those who may not delete", async () => {
    // Replaces the sign-in made before each case.
    await farm.signIn("contributor");
    const { user } = renderScreen(<ActivityIndexPage params={{ sortCriteria: "date" }} />);
    const [row] = await screen.findAllByRole("row");
    expect(screen.queryByRole("checkbox")).toBeNull();
    await user.click(within(row!).getByRole("button", { name: "More options" }));
    // Waiting for "Copy" proves that the menu is open; otherwise "Delete" could be missing merely
    // because nothing had been drawn yet.
    expect(await screen.findByText("Copy")).toBeDefined();
    expect(screen.queryByText("Delete")).toBeNull();
  });

  it("narrows, orders and deletes", async () => {
    const { user } = renderScreen(<ActivityIndexPage params={{ sortCriteria: "date" }} />);
    const [row] = await screen.findAllByRole("row");
    expect(within(row!).queryAllByRole("link", { name: "" })).toEqual([]);
    const all = countListed();
    await user.type(screen.getByRole("textbox", { name: "Search" }), "planting");
    await waitFor(() => expect(countListed()).toBeLessThan(all));
    // Typing in the search leaves the address alone.
    expect(window.location.hash).toBe("#activity");

    const [first, second] = screen.getAllByRole("checkbox");
    await user.click(first!);
    await user.click(second!);
    await user.click(screen.getByRole("button", { name: "Delete 2 activities" }));
    // Counted after the first button, which only asks for confirmation, and before the one that
    // deletes.
    const stored = farm.records().list("Activity").length;
    await user.click(await screen.findByRole("button", { name: "Delete activities" }));
    await waitFor(() => expect(farm.records().list("Activity")).toHaveLength(stored - 2));
    // The button goes away once the deleted activities are no longer selected.
    await waitFor(() => expect(screen.queryByRole("button", { name: /^Delete \d/ })).toBeNull());

    await user.click(screen.getByRole("button", { name: "Filters" }));
    await user.click(screen.getByRole("button", { name: "Assigned to me" }));
    // The filter puts the user's id into the address as `people[0]`, and applying it also empties
    // the search box.
    await waitFor(() => expect(window.location.hash).toMatch(/people%5B0%5D=\d+/));
    expect(screen.getByRole("textbox", { name: "Search" })).toHaveProperty("value", "");
  });

  it("marks planned work as done from its menu", async () => {
    const { user } = renderScreen(
      <ActivityIndexPage params={{ status: ["OVERDUE", "PLANNED"] }} />,
    );
    const [row] = await screen.findAllByRole("row");
    // The row's first link holds the activity's id, which is needed to find its stored record
    // afterwards.
    const id = Number(/\d+/.exec(within(row!).getAllByRole("link")[0]!.getAttribute("href")!)?.[0]);
    await user.click(within(row!).getByRole("button", { name: "More options" }));
    await user.click(await screen.findByRole("button", { name: "Mark as done" }));
    await waitFor(() =>
      expect(farm.records().get("Activity", id)).toMatchObject({ status: "DONE" }),
    );
  });

  it("tells no cost an acre of a field without acres", async () => {
    const [field] = farm.records().list("Field", { name: "Willow Bend" });
    const [other] = farm.records().list("Field", { name: "Home Quarter" });
    // Set before the page is rendered, so that it loads the field with no acres.
    farm.records().update("Field", field!.id, { acreage: 0 });
    // Strings, as they would be when read from an address.
    const fields = [field, other].map((each) => String(each!.id));
    renderScreen(<ActivityIndexPage params={{ fields, sortCriteria: "fieldName" }} />);
    await screen.findAllByRole("row");
    // The count is only part of a group's heading; its parent also holds the field's name and the
    // cost.
    const costs = screen
      .getAllByText(/^\d+ activities/)
      .map(({ parentElement }) => parentElement?.textContent ?? "");
    expect(costs.find((text) => text.startsWith("Home Quarter"))).toMatch(/ · \$\d+ \/ ac$/);
    // Dividing by no acres gives no usable cost, so the heading must end after the count.
    expect(costs.find((text) => text.startsWith("Willow Bend"))).toMatch(/activities$/);
  });

  it("tells when the list can't be read", async () => {
    // Must come before rendering, so that the page's first load is the one that fails.
    farm.fail("getMinimalActivityList");
    renderScreen(<ActivityIndexPage />);
    expect(await screen.findByText("Your activities could not be loaded")).toBeDefined();
  });
});
