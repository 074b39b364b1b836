/*
 * Drives a test page's maps with the mouse and reads the outcome from labelled outputs such as
 * Acres, Points and Parts. The tests share one page, and open loads the wanted part of it afresh,
 * so that shapes of one test don't reach the next. Gestures are given in pixels of the page, and
 * the expected acres follow from the pixel areas. Since the page answers a gesture in its own
 * time, results are mostly polled.
 */
import type { Page } from "playwright-core";
import { beforeAll, describe, expect, it } from "vitest";
import { openTestPage } from "./support/openTestPage.ts";

type Place = readonly [x: number, y: number];

let page: Page;
let address: string;

beforeAll(async () => {
  const opened = await openTestPage("map");
  // The parentheses make this an assignment to the outer variables; a line that began with the
  // brace would be read as a block.
  ({ page, address } = opened);
  return opened.close;
});

/**
 * Loads one part of the test page from scratch and returns once its map stands, so that clicks by
 * coordinates find something to hit.
 */
const open = async (part: string) => {
  // A change after "#" alone loads nothing anew.
  await page.goto("about:blank");
  await page.goto(`${address}#${part}`);
  await page.locator(".leaflet-container").waitFor();
};

const read = (name: string) => page.getByLabel(name, { exact: true }).innerText();
const readAcres = async () => Number(await read("Acres"));
/**
 * Waits until the labelled output contains the value, where read takes whatever stands there at
 * the moment.
 */
const tell = (name: string, value: string) =>
  page.getByLabel(name, { exact: true }).filter({ hasText: value }).waitFor();

const click = async (...places: Place[]) => {
  for (const [x, y] of places) {
    // The pointer travels to the place first, so the map hears of its movement before the press.
    await page.mouse.move(x, y, { steps: 2 });
    await page.mouse.click(x, y);
  }
};

const drag = async ([fromX, fromY]: Place, [toX, toY]: Place) => {
  await page.mouse.move(fromX, fromY);
  await page.mouse.down();
  // Two legs of three steps give the map a series of movements with the button held, as a hand
  // would, instead of one jump.
  await page.mouse.move((fromX + toX) / 2, (fromY + toY) / 2, { steps: 3 });
  await page.mouse.move(toX, toY, { steps: 3 });
  // A hand that rests lets the map come to rest too.
  await page.waitForTimeout(150);
  await page.mouse.up();
};

const takeTool = (title: string) => page.getByRole("button", { name: title, exact: true }).click();

/** 200 px on each side, about 124 acres at the page's latitude. */
const square: Place[] = [
  [400, 250],
  [600, 250],
  [600, 450],
  [400, 450],
  [400, 250],
];

describe("drawing", () => {
  it("draws a shape, moves a corner, cuts a piece out, removes a point and then the shape", async () => {
    await open("draw");
    // The last place repeats the first, and this fifth click closes the shape of four corners.
    await click(...square);
    // With 0 digits, toBeCloseTo accepts a difference below 0.5 acres.
    await expect.poll(readAcres).toBeCloseTo(124.5, 0);

    await drag([600, 450], [700, 450]);
    // The square covers 200 x 200 = 40,000 px. Pulling the corner 100 px to the right adds a
    // triangle of 100 x 200 / 2 = 10,000 px, a quarter more.
    await expect.poll(readAcres).toBeCloseTo(124.5 * 1.25, 0);

    await takeTool("Cut a piece out");
    await click([400, 330], [450, 330], [450, 370], [400, 370], [400, 330]);
    // The piece is 50 x 40 = 2,000 px, which is 0.05 of the square, so 1.25 becomes 1.2.
    await expect.poll(readAcres).toBeCloseTo(124.5 * 1.2, 0);

    await takeTool("Remove point");
    await click([700, 450]);
    // Without that corner a triangle of 200 x 200 / 2 = 20,000 px is left. Less the 2,000 px cut
    // out, that makes 18,000 of 40,000, or 0.45.
    await expect.poll(readAcres).toBeCloseTo(124.5 * 0.45, 0);

    await takeTool("Remove shape");
    await click([500, 300]);
    await expect.poll(readAcres).toBe(0);
  });

  it("draws a circle, moves it and widens it", async () => {
    await open("draw");
    await click([300, 300], [400, 300]);
    expect(await read("Points")).toBe("2");
    // Another tool begins anew.
    await takeTool("Draw circle");
    expect(await read("Points")).toBe("0");
    // The first click sets the centre and the second the rim, 100 px away. The area is about
    // 31,400 px, or some 98 acres by the measure of the square.
    await click([500, 300], [600, 300]);
    await expect.poll(readAcres).toBeGreaterThan(90);
    const [acres, radius] = [await readAcres(), Number(await read("Radius"))];

    await takeTool("Move shape");
    // The centre goes down by 100 px and takes the rim along, so the rim's point at 600, 300 is
    // found at 600, 400 by the drag below.
    await drag([500, 300], [500, 400]);
    await takeTool("Move shape");
    await drag([600, 400], [700, 400]);
    // Pulling the rim from 600 to 700 doubles the radius from 100 to 200 px, which makes the area
    // four times as large. Ratios spare the test the exact acres.
    await expect.poll(async () => (await readAcres()) / acres).toBeCloseTo(4, 1);
    expect(Number(await read("Radius")) / radius).toBeCloseTo(2, 1);
  });

  it("takes its tools along when it goes", async () => {
    await open("draw");
    await click(...square);
    await takeTool("Cut a piece out");
    await click([450, 300], [500, 300]);
    await page.getByRole("button", { name: "Close" }).click();
    // The cut has two points when Close is pressed. A tool that still listened would answer this
    // click with another corner in Leaflet's marker pane.
    await click([450, 350]);
    const corners = page.locator(".leaflet-marker-pane > *");
    await expect.poll(() => corners.count()).toBe(0);
  });

  it("refuses shapes that cross themselves", async () => {
    await open("draw");
    // The edge to the fourth place would cross the upper edge near x = 533, so that click adds no
    // point and three remain.
    await click([400, 250], [600, 250], [600, 450], [500, 150]);
    expect(await read("Points")).toBe("3");

    await click([400, 450], [400, 250]);
    await expect.poll(readAcres).toBeCloseTo(124.5, 0);
    // Dragging a finished corner to the same place makes the shape cross itself as well; here the
    // old shape must come back, with its acres.
    await drag([600, 450], [500, 150]);
    await page.getByText("Self-intersecting shapes are invalid. Please try again.").waitFor();
    expect(await readAcres()).toBeCloseTo(124.5, 0);
  });

  it("clips a crop to its field, and a newer change drops one that waits for its notice", async () => {
    await open("crop");
    // The field ends in the middle of the page.
    await click([540, 300], [740, 300], [740, 500], [540, 500], [540, 300]);
    await page.getByText("Crop area is restricted to the crop's field").waitFor();
    expect(await readAcres()).toBe(0);
    // While the notice stands the crop has no acres. It then gets the half left of x = 640, 100 x
    // 200 px, which is 62.2 acres; the longer timeout leaves room for that delay.
    await expect.poll(readAcres, { timeout: 4000 }).toBeCloseTo(62.2, 0);

    // This corner stays within the field, so no notice is awaited. The added triangle of 10,000 px
    // brings the crop to 30,000 px, or 93.4 acres.
    await drag([540, 500], [440, 500]);
    await expect.poll(readAcres).toBeCloseTo(93.4, 0);
    // Now a corner leaves the field, and the clipped crop has to wait for its notice. The next
    // drag changes the shape before that wait is over.
    await drag([640, 500], [740, 500]);
    await drag([440, 500], [540, 500]);
    await expect.poll(readAcres).toBeCloseTo(62.2, 0);
    // The dropped crop would bring 93.4 acres back if it still arrived, so the test outlasts the
    // notice before it reads again.
    await page.waitForTimeout(2500);
    expect(await readAcres()).toBeCloseTo(62.2, 0);
  });
});

describe("picking a boundary", () => {
  const createOutline = (id: number, west: number) => {
    const [east, south, north] = [west + 0.004, 42.018, 42.022];
    const ring = [
      [west, south],
      [west, north],
      [east, north],
      [east, south],
      [west, south],
    ];
    return {
      type: "Feature",
      properties: { id },
      geometry: { type: "Polygon", coordinates: [ring] },
    };
  };
  const outlines = [createOutline(1, -93.452), createOutline(2, -93.42)];

  it("merges outlines that never were in view together", async () => {
    // The route is set before the page opens, so the map's first question is answered from the
    // outlines too.
    await page.route("**/v2.0/clus?**", (route) => {
      const { searchParams } = new URL(route.request().url());
      // The first corner of the requested rectangle gives its eastern longitude and the second its
      // western one; the order of corners in the request matters here.
      const [[east], [west]] = JSON.parse(searchParams.get("geometry") ?? "").coordinates[0];
      const isInView = ({ geometry }: (typeof outlines)[0]) =>
        geometry.coordinates[0].every(([longitude]) => longitude > west && longitude < east);
      return route.fulfill({ json: outlines.filter(isInView) });
    });
    await open("pick");
    await page.locator("path").first().waitFor();
    await click([640, 400]);
    await tell("Parts", "1");

    // The map comes near to what was picked.
    await page.locator('[data-zoom="17"]').waitFor();
    // At zoom 17 in Leaflet's usual projection a degree of longitude takes about 93,200 px. Three
    // drags of 1,000 px to the left thus lead some 0.032 degrees east, the distance from one
    // outline to the other.
    for (let times = 0; times < 3; times++) await drag([1200, 400], [200, 400]);
    // Without first(), Playwright insists on a single match, so one path must be left here.
    await page.locator("path").waitFor();
    const place = await page.locator("path").boundingBox();
    if (!place) throw new Error("nothing in view");
    await click([place.x + place.width / 2, place.y + place.height / 2]);
    await tell("Parts", "2");
  });
});

it("comes to rest on the place searched for, also when it is near", async () => {
  await open("search");
  await page.getByText("Find the town").click();
  const readView = () =>
    page.locator(".leaflet-container").evaluate(({ dataset: { center = "", zoom } }) => {
      const [latitude, longitude] = center.split(",").map(Number);
      return [latitude.toFixed(3), longitude.toFixed(3), zoom];
    });
  await expect.poll(readView).toEqual(["42.022", "-93.446", "17"]);
  // The map could pass the place on its way elsewhere. A second look after a pause shows that it
  // stays.
  await page.waitForTimeout(300);
  expect(await readView()).toEqual(["42.022", "-93.446", "17"]);
});

it("colours a yield map on the field and in its thumbnail", async () => {
  /** The colour in the middle of a picture. */
  const readPixel = (selector: string) =>
    page.locator(selector).evaluate(async (image: HTMLImageElement) => {
      // Drawing before the picture is decoded could leave the canvas empty.
      await image.decode();
      const canvas = document.createElement("canvas");
      const context = canvas.getContext("2d");
      // Shifting the picture left and up by half its size puts its middle on the canvas's pixel 0,
      // 0, the one read below.
      context?.drawImage(image, -image.naturalWidth / 2, -image.naturalHeight / 2);
      return [...(context?.getImageData(0, 0, 1, 1).data ?? [])];
    });
  const raster = await page.evaluate(() => {
    const context = document.createElement("canvas").getContext("2d");
    if (!context) return "";
    context.fillStyle = "rgb(127, 0, 0)";
    // A new canvas measures 300 by 150 px, so this fills all of it.
    context.fillRect(0, 0, 300, 150);
    // A data URL has its base64 content after the comma, and the route below needs just that part.
    return context.canvas.toDataURL().split(",")[1];
  });
  await page.route("**/rasters/yield.png", (route) =>
    route.fulfill({ body: Buffer.from(raster, "base64"), contentType: "image/png" }),
  );
  await open("raster");
  for (const picture of [".leaflet-image-layer", "img[alt=Thumbnail][src]"]) {
    await page.locator(picture).waitFor();
    // The raster holds red 127 throughout. Both pictures must show the colour this value is mapped
    // to, and not the raster's own red.
    expect(await readPixel(picture)).toEqual([254, 224, 103, 255]);
  }
});

it("leaves memory as it was after a hundred maps", async () => {
  await page.goto("about:blank");
  await page.goto(`${address}#reopen`);
  const devTools = await page.context().newCDPSession(page);
  await devTools.send("Performance.enable");
  const reopen = async (times: number, total: number) => {
    await page.getByText(`Reopen ${times} times`).click();
    await tell("Count", `${total}`);
    // Garbage is collected before measuring, so that what counts is memory still held and not what
    // merely awaits collection.
    await devTools.send("HeapProfiler.collectGarbage");
    const { metrics } = await devTools.send("Performance.getMetrics");
    const find = (name: string) => metrics.find((metric) => metric.name === name)?.value ?? 0;
    return { nodes: find("Nodes"), megabytes: find("JSHeapUsedSize") / 1e6 };
  };
  // The first ten maps load code and fill caches. Measuring after them keeps that one-time cost
  // out of the comparison.
  const before = await reopen(10, 10);
  const after = await reopen(100, 110);
  // Spread over a hundred maps, the limits leave less than two nodes and 50 kB for each, so even a
  // small leak per map adds up to a failure.
  expect(after.nodes - before.nodes).toBeLessThan(200);
  expect(after.megabytes - before.megabytes).toBeLessThan(5);
});
