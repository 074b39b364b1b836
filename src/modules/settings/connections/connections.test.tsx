/*
 * Runs the connections page against a simulated farm, which answers requests, keeps records and
 * can be told to hold, refuse or drop an operation. The tests act as a user would and then check
 * the screen, the requests sent or the stored records. Several depend on timing: an answer is held
 * back, the user acts, and the answer is let go. The static imports of the modals load their
 * modules before a test needs them.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { fireEvent, screen, waitFor, within } from "@testing-library/react";
import { beforeEach, describe, expect, it, onTestFinished } from "vitest";
import { settleGivenUp } from "@/lib/ajax";
import { EventChannel } from "@/lib/channel";
import { ConnectionsPage } from "./ConnectionsPage";
import { getConnectUrl } from "./getConnectUrl";
import "../matching/ProductMatchModal";
import "./AutomaticImportModal";
import "./ManualImportModal";

let farm: Farm;
// Each test opens its own farm and starts at the plain address, since the page reads the address
// and changes it.
beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
  window.location.hash = "#settings/connections";
});

const open = (subroute?: string) =>
  renderScreen(<ConnectionsPage subroute={subroute} />, { flags: { "manual-import": true } });

/** The row of a provider. */
const findRow = async (name: string) => {
  const logo = await screen.findByAltText(name);
  // Climbs from the logo through StyledLogo, Content and Container to BorderedContainer, which
  // holds the alert and the buttons too. Another wrapper around the logo would need another step
  // here.
  const row = logo.parentElement!.parentElement!.parentElement!.parentElement!;
  return within(row);
};

/**
 * Call this before the step that is to warn: the returned array fills while the test goes on. It
 * has to be called inside a running test, because onTestFinished ends the subscription.
 */
const listNotices = () => {
  const notices: string[] = [];
  const take = ({ message }: { message: string }) => notices.push(message);
  onTestFinished(EventChannel.getChannel("toast").on("warn", take));
  return notices;
};

describe("the connections", () => {
  it("say what is wrong with them, and offer what the user may do", async () => {
    const { user } = open();
    const climate = await findRow("Climate FieldView");
    expect(climate.getByText(/Your connection has been disrupted/)).toBeDefined();
    expect(climate.getByText("click here").getAttribute("href")).toMatch(/climate\/connect$/);
    await user.click(climate.getByRole("button", { name: "close" }));
    expect(climate.queryByText(/disrupted/)).toBeNull();
    const cnh = await findRow("CNH Industrial");
    // getByRole throws when it finds more than one, so this also proves that a connection not yet
    // made offers no settings and no import.
    expect(cnh.getByRole("button").textContent).toBe("Connect");
  });

  it("are shown to nobody else", async () => {
    // Takes the place of the sign-in from beforeEach.
    await farm.signIn("contributor");
    open("climate");
    await screen.findByText("You do not have access to this feature.");
    // The gate wraps the component that reads, so without permission the query isn't even sent.
    expect(farm.requests.map(({ operation }) => operation)).not.toContain("GetIntegrations");
    expect(window.location.hash).toBe("#settings/connections");
  });

  it("take the status from the address that a provider has chosen, and clear it", async () => {
    // Has to be set before the page opens, as the status is taken from the first render.
    window.location.hash =
      "#settings/connections?integration_id=myjohndeere&integration_status=MISSING_PERMISSION";
    open();
    const deere = await findRow("John Deere Operations Center");
    expect(deere.getByText(/A permission error occurred/)).toBeDefined();
    // The status in the address belongs to one id, so the other row keeps the one it was read
    // with.
    expect((await findRow("Climate FieldView")).getByText(/disrupted/)).toBeDefined();
    expect(window.location.hash).toBe("#settings/connections");
  });

  // The port belongs to host but not to hostname: "localhost:3000" goes into the address, while
  // "localhost" decides whether plain http may stay.
  it.each([
    ["http:", "localhost:3000", "localhost", "http://localhost:3000"],
    ["http:", "farm.example.com", "farm.example.com", "https://farm.example.com"],
    ["https:", "localhost:3000", "localhost", "https://localhost:3000"],
  ])("are made by %s//%s where that can be reached", (protocol, host, hostname, origin) => {
    const location = Object.assign(Object.create(window.location), {});
    // The spread copies own properties, and location has none, so place holds just the three
    // values that getConnectUrl reads.
    const place = { ...location, host, hostname, protocol };
    expect(getConnectUrl("cnhi", place)).toBe(`${origin}/v2.0/integrations/cnhi/connect`);
  });
});

describe("an import by hand", () => {
  const button = () => screen.getByRole<HTMLButtonElement>("button", { name: "Import data" });

  it("opens for who comes back from the provider, and waits for a whole choice", async () => {
    const { user } = open("myjohndeere");
    await screen.findByText("Manual Data Import");
    // The button is marked by aria-disabled and still takes clicks, which is how the next click
    // can bring up the message.
    expect(button().ariaDisabled).toBe("true");
    await user.click(button());
    expect(await screen.findByText("Choose what to import")).toBeDefined();
    await user.click(screen.getByLabelText("Import field boundaries"));
    expect(screen.queryByText("Choose what to import")).toBeNull();
    await waitFor(() => expect(button().ariaDisabled).toBeNull());
    // Boundaries with a day are no complete choice: importActivities is false, so the schema wants
    // both days empty.
    fireEvent.change(screen.getByLabelText(/Start date/), { target: { value: "2026-01-01" } });
    await waitFor(() => expect(button().ariaDisabled).toBe("true"));
    expect(screen.getByText(/Clear the dates/)).toBeDefined();
    // The first "Clear" belongs to the start date, which comes before the end date in the form.
    await user.click(screen.getAllByRole("button", { name: "Clear" })[0]!);
    await waitFor(() => expect(button().ariaDisabled).toBeNull());

    // While the answer is held, the import is still under way when the second click of the double
    // click arrives.
    const answer = farm.hold("createFieldFromMachineData");
    await user.dblClick(button());
    answer();
    await screen.findByText("Import in progress");
    const asked = farm.requests.filter(
      ({ operation }) => operation === "createFieldFromMachineData",
    );
    // Two clicks, one request: a submit under way must not start another import.
    expect(asked).toHaveLength(1);
  });

  it("brings the work on the fields that come in with it", async () => {
    const { user } = open("myjohndeere");
    await user.click(await screen.findByLabelText("Import field boundaries"));
    await user.click(screen.getByLabelText(/^Import activities/));
    // Last year's days lie before today whenever the test runs, so they stay within the pickers'
    // limits.
    const year = new Date().getFullYear() - 1;
    for (const [label, day] of [
      [/Start date/, `${year}-01-01`],
      [/End date/, `${year}-12-31`],
    ] as const) {
      fireEvent.change(screen.getByLabelText(label), { target: { value: day } });
    }
    const answer = farm.hold("createFieldFromMachineData");
    await user.click(button());
    // Stretches the time between asking for the fields and having them, so that activities which
    // depend on those fields would show if they had not waited.
    await new Promise((resolve) => setTimeout(resolve, 50));
    answer();
    await screen.findByText("Import in progress");
    const countWork = () => {
      // Looks the fields up anew at each call, because they don't exist until the import has
      // brought them.
      const land = farm.records().list("Field", { provider: "JOHN_DEERE" });
      const ids = land.map(({ id }) => id);
      return farm.records().relatedToAny("Activity", "field", ids).length;
    };
    // The notice may show before the activities are stored, hence the repeated count.
    await waitFor(() => expect(countWork()).toBeGreaterThan(0));
  });

  // Nothing is told to fail here; the simulated farm refuses an import from this provider by
  // itself.
  it("keeps what was chosen for another try when the provider refuses", async () => {
    const notices = listNotices();
    const { user } = open("climate");
    await user.click(await screen.findByLabelText("Import field boundaries"));
    await user.click(button());
    await waitFor(() => expect(screen.queryByText("Manual Data Import")).toBeNull());
    // Comparing the whole list also proves that the failure is told once, not by the row and the
    // data client both.
    expect(notices).toEqual([
      "Your field boundary/activities import from Climate FieldView failed to import",
    ]);
    const climate = await findRow("Climate FieldView");
    await user.click(climate.getByRole("button", { name: "Manual import" }));
    // The form was unmounted in between, so the tick can only come from the choice that the row
    // has kept.
    expect(screen.getByLabelText<HTMLInputElement>("Import field boundaries").checked).toBe(true);
  });
});

describe("the automatic import", () => {
  const openSettings = async () => {
    const { user } = open();
    const deere = await findRow("John Deere Operations Center");
    await user.click(deere.getByRole("button", { name: "settings" }));
    // The categories come with the configuration, so one of them on the screen means that the form
    // is ready.
    await screen.findByText("SPRAYING");
    return user;
  };
  // A function, so that the record is read at the time of the check and not before the change.
  const stored = () => farm.records().list("ImportConfig", { integration: "myjohndeere" })[0];

  it("changes only what the user has chosen, and stays open when that is refused", async () => {
    const user = await openSettings();
    await user.click(screen.getByLabelText("Automatically import new activities"));
    // A click on an enabled category excludes it.
    await user.click(screen.getByText("SPRAYING"));
    // Somebody else has chosen something meanwhile.
    farm.records().create("ImportConfig", {
      enableAutomaticFieldImport: true,
      excludedCategories: ["TILLING"],
      integration: "myjohndeere",
    });
    const notices = listNotices();
    // Fails the reading that comes before the write. The configuration has to be fetched again on
    // submit, or the choice made by somebody else would be overwritten.
    const reconnect = farm.disconnect("GetMachineDataImportConfig");
    const confirm = screen.getByRole("button", { name: "Confirm changes" });
    await user.click(confirm);
    await waitFor(() => expect(notices).toHaveLength(1));
    reconnect();
    // The second attempt gets past the reading and is refused at the write.
    const relent = farm.refuse("SetMachineDataImportConfig");
    await user.click(confirm);
    const asked = () => farm.requests.map(({ operation }) => operation);
    await waitFor(() => expect(asked()).toContain("SetMachineDataImportConfig"));
    // A click on a disabled button does nothing, so the next attempt has to wait until saving has
    // ended.
    await waitFor(() => expect(confirm).toHaveProperty("disabled", false));
    expect(screen.getByText("Automatic Data Import")).toBeDefined();
    relent();
    await user.click(confirm);
    await waitFor(() => expect(screen.queryByText("Automatic Data Import")).toBeNull());
    // Both sides survive: the field import and "TILLING" come from the other user, the activity
    // import and "SPRAYING" from this one.
    expect(stored()).toMatchObject({
      enableAutomaticFieldImport: true,
      enableAutomaticImport: true,
      excludedCategories: ["SPRAYING", "TILLING"],
    });
  });

  it("ends with the connection", async () => {
    const user = await openSettings();
    await user.click(screen.getByRole("button", { name: "Disconnect" }));
    const deere = await findRow("John Deere Operations Center");
    // A single button labelled "Connect" means that the settings and import buttons went with the
    // connection.
    await waitFor(() => expect(deere.getByRole("button").textContent).toBe("Connect"));
  });
});

describe("the names that machines give to inputs", () => {
  // Reads the element that follows each "Source Name" label, in the order of the page.
  const listNames = () =>
    screen.getAllByText("Source Name").map((term) => term.nextElementSibling?.textContent);

  it("wait for a product first, move when they have one, and stay when that is cancelled", async () => {
    const { user } = open();
    await screen.findByText("32-0-0");
    expect(listNames()[0]).toBe("32-0-0");
    // The season decides which other names the machines have used lately.
    const countUnmatched = () => screen.queryAllByRole("button", { name: "Set Match" }).length;
    // The number varies with the season, so later checks compare with this count instead of a
    // fixed one.
    const unmatched = countUnmatched();
    await user.click(screen.getAllByRole("button", { name: "Set Match" })[0]!);
    const save = await screen.findByRole<HTMLButtonElement>("button", { name: "Save Match" });
    expect(save.ariaDisabled).toBe("true");
    expect(screen.queryByRole("button", { name: "Delete Match" })).toBeNull();
    await user.click(screen.getByRole("combobox", { name: "Input" }));
    // The same text may stand elsewhere on the page; the last match is taken for the option in the
    // opened list.
    await user.click((await screen.findAllByText("UAN 32%")).at(-1)!);
    await waitFor(() => expect(save.disabled).toBe(false));

    const notices = listNotices();
    const relent = farm.fail("setMachineDataProductMatch");
    await user.click(save);
    // The window stays open with its choice after the failure, so the same button can try again.
    await waitFor(() => expect(notices).toEqual(["An error occurred, please try again later"]));
    relent();
    await waitFor(() => expect(save.disabled).toBe(false));
    await user.click(save);
    await waitFor(() => expect(screen.queryByText("Set Product Match")).toBeNull());
    expect(countUnmatched()).toBe(unmatched - 1);
    // Saving the match must have been the last request, and it asks for earlier records to be
    // changed as well.
    expect(farm.requests.at(-1)?.body).toMatchObject({ variables: { rewriteHistory: true } });

    const matches = () => farm.records().list("MachineDataProductMatch");
    const before = matches();
    // Keeps the deletion on its way, so that "Cancel" comes before its answer.
    const arrive = farm.hold("setMachineDataProductMatch");
    await user.click(screen.getAllByRole("button", { name: "Edit Match" })[0]!);
    await user.click(await screen.findByRole("button", { name: "Delete Match" }));
    await user.click(screen.getByRole("button", { name: "Cancel" }));
    // The abandoned request has to be settled before the answer is let go.
    await settleGivenUp();
    arrive();
    // Gives a late answer time to do harm; without the pause the comparison could pass too early.
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(matches()).toEqual(before);

    await user.click(screen.getAllByRole("button", { name: "Edit Match" })[0]!);
    await user.click(await screen.findByRole("button", { name: "Delete Match" }));
    // The same deletion, not cancelled this time, brings the count from one less back to where it
    // began.
    await waitFor(() => expect(countUnmatched()).toBe(unmatched));
  });
});
