/*
 * Follows two ways for outside data to enter the farm: an import from a connected provider and an
 * uploaded boundary file. Both go on after the request is made, so the tests wait first for the
 * notice of the start and then for that of the result.
 */
import { beforeAll, test } from "vitest";
import { openProgram } from "./support/openProgram.ts";

let program: Awaited<ReturnType<typeof openProgram>>;
beforeAll(async () => {
  program = await openProgram();
  return program.close;
});

const email = "ruth@example.com";

test("a provider is asked for the farm's work on its own page, and the work comes in", async () => {
  const page = await program.visit({ email });
  await page.goto("/#settings/connections");
  await page.getByRole("link", { name: "click here" }).click();
  // Refusing comes first, to show that the link still works for a second try after a refusal.
  await page.getByRole("button", { name: "Refuse" }).click();
  await page.getByText("Your connection has been disrupted").waitFor();
  await page.getByRole("link", { name: "click here" }).click();
  await page.getByRole("button", { name: "Allow access" }).click();

  await page.getByLabel("Import activities").check();
  const lastYear = new Date().getFullYear() - 1;
  await page.getByLabel("Start date").fill(`${lastYear}-01-01`);
  await page.getByLabel("End date").fill(`${lastYear}-12-31`);
  await page.getByRole("button", { name: "Import data" }).click();
  await page.getByText("Import in progress").waitFor();
  await page.getByText("Your import from Climate FieldView is complete").waitFor();
  await page.getByText(/new activities came in/).waitFor();
});

test("uploaded boundaries are fields as soon as their alert has come", async () => {
  const page = await program.visit({ email });
  await page.goto("/#fields");
  // The list is loaded before the upload, so that the last step shows it renewed and not merely
  // read for the first time.
  await page.getByText("Home Quarter").first().waitFor();
  await page.goto("/#settings/data/fieldBoundaries");
  // Pairs of longitude and latitude; the fifth repeats the first, because a KML ring has to be
  // closed.
  const corners = "-93.40,42.10 -93.39,42.10 -93.39,42.106 -93.40,42.106 -93.40,42.10";
  const kml = `<kml xmlns="http://www.opengis.net/kml/2.2"><Placemark><name>Søndre Åker</name><Polygon><outerBoundaryIs><LinearRing><coordinates>${corners}</coordinates></LinearRing></outerBoundaryIs></Polygon></Placemark></kml>`;
  // The empty type leaves only the file's name and content to tell that it is KML.
  await page
    .locator("input[type=file]")
    .setInputFiles({ buffer: Buffer.from(kml), mimeType: "", name: "fields.kml" });
  await page.getByText("Your field boundary import has started").waitFor();
  await page.getByText("1 new field from fields.kml.").waitFor();
  await page.goto("/#fields");
  await page.getByText("Søndre Åker").first().waitFor();
});
