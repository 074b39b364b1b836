/*
 * Tests the hooks that read layers against a test farm, and the functions that prepare layers for
 * display against plain records. The first group plants records in the farm, renders a hook and
 * waits for the answer; holding or failing a request by its name opens a look at the moments in
 * between. The second group asks no server: it spreads one base record into variants and compares
 * the texts and values that come out.
 */
import type { Farm } from "@test/farm";
import { openSignedInFarm } from "@test/openSignedInFarm";
import { act, renderHook, waitFor } from "@testing-library/react";
import type { Polygon } from "geojson";
import { beforeEach, describe, expect, it } from "vitest";
import { marketingClient } from "@/collection/graphql/clients";
import { useFieldMutations } from "@/collection/graphql/fields";
import type { FieldLayerFragment } from "@/collection/graphql/generated";
import {
  getCloudCoverage,
  getFieldLayers,
  getTypeUrl,
  sanitizeImagery,
  sanitizeSoilLayers,
  sanitizeYieldLayers,
  useFieldLayers,
  useImageryLayers,
  useLatestImagery,
  useYieldLayers,
} from ".";

/**
 * GeoJSON wants a closed ring, so the last point repeats the first. Each side spans a hundredth of
 * a degree, about 231.1 acres at this latitude, which is the number the soil test expects.
 */
const square: Polygon = {
  type: "Polygon",
  coordinates: [
    [
      [-93, 41],
      [-93, 41.01],
      [-92.99, 41.01],
      [-92.99, 41],
      [-93, 41],
    ],
  ],
};

describe("reading the layers", () => {
  let farm: Farm;
  // Each call makes a field of its own, so a test that asks by the returned id meets just the
  // layers it planted. Every object after the type becomes one record.
  const plant = (type: string, ...layers: object[]) => {
    const records = farm.records();
    const field = records.create("Field", { name: "North", geometry: square });
    for (const layer of layers) records.create("FieldLayer", { type, field: field.id, ...layer });
    return field.id;
  };

  // The hooks read the cache first, so an answer left by an earlier test could stand in for a
  // request. The store is therefore emptied before the new farm opens.
  beforeEach(async () => {
    await marketingClient.clearStore();
    farm = await openSignedInFarm();
  });

  it("orders yield maps by crop year and those without a crop last", async () => {
    const [first, second] = [2023, 2021].map((cropYear) =>
      farm.records().create("Crop", { cropYear }),
    );
    // All three maps share a day, so the date can't decide their order. They are planted as 2023,
    // none, 2021, which isn't the expected order either.
    const day = { date: "2023-01-01" };
    const fieldId = plant("yield.512", { ...day, crop: first.id }, day, {
      ...day,
      crop: second.id,
    });
    const { result } = renderHook(() => useYieldLayers({ fieldId }));
    // Read before the answer is in: the list is empty then, not undefined.
    expect(result.current).toMatchObject({ loading: true, yieldLayers: [] });
    await waitFor(() => expect(result.current.loading).toBe(false));
    expect(result.current.yieldLayers.map(({ crop }) => crop?.cropYear)).toEqual([
      2021,
      2023,
      undefined,
    ]);
  });

  it("puts the newest picture last", async () => {
    // Planted newest first, the reverse of what the hook has to return.
    const fieldId = plant("satellite.leaf", { date: "2024-06-02" }, { date: "2024-05-30" });
    const { result } = renderHook(() => useImageryLayers({ fieldId }));
    await waitFor(() => expect(result.current.imageryLayers).toHaveLength(2));
    expect(result.current.imageryLayers.map(({ date }) => date)).toEqual([
      "2024-05-30",
      "2024-06-02",
    ]);
  });

  it("keeps a field's layers while another's load, but not when that fails", async () => {
    const type = "soil.ssurgo";
    // One field for each stage: the first loads, the second is held back and the third fails.
    const ids = [1, 2, 3].map(() => plant(type, { date: "2020-01-01" }));
    const { result, rerender } = renderHook(({ fieldId }) => useFieldLayers({ fieldId, type }), {
      initialProps: { fieldId: ids[0] },
    });
    const getField = () => result.current.layers[0]?.field.id;
    await waitFor(() => expect(getField()).toBe(ids[0]));

    // The hold has to be in place before the new id is rendered, as that sends the request.
    // Calling `answer` lets the response through.
    const answer = farm.hold("GetFieldLayers");
    rerender({ fieldId: ids[1] });
    expect(result.current).toMatchObject({ isChanging: true, loading: true });
    // The hook was already given the second id, yet what it shows still belongs to the first.
    expect(getField()).toBe(ids[0]);
    answer();
    await waitFor(() => expect(getField()).toBe(ids[1]));
    expect(result.current.isChanging).toBe(false);

    farm.fail("GetFieldLayers");
    rerender({ fieldId: ids[2] });
    // Here the second field's layers must go, or they would pass for those of the third.
    await waitFor(() =>
      expect(result.current).toMatchObject({
        hasFailed: true,
        layers: [],
        loading: false,
      }),
    );
  });

  it("keeps the latest pictures while others load, but not when that fails", async () => {
    const [first, second] = [1, 2].map(() => plant("satellite.leaf", { date: "2024-06-01" }));
    const { result, rerender } = renderHook(({ fields }) => useLatestImagery(fields), {
      initialProps: { fields: [first] },
    });
    await waitFor(() => expect(result.current.layers).toHaveLength(1));
    farm.fail("GetLatestSatelliteImages");
    rerender({ fields: [second] });
    // Checked right after the new fields are rendered, before the failure has arrived, so the
    // first picture must still be there.
    expect(result.current.layers).toHaveLength(1);
    await waitFor(() => expect(result.current).toMatchObject({ hasFailed: true, layers: [] }));
  });

  it("asks for every field's latest picture", async () => {
    // With two pictures a field and the default count of one, only the June picture of each may
    // come back.
    const days = [{ date: "2024-05-01" }, { date: "2024-06-01" }];
    const fields = [plant("satellite.leaf", ...days), plant("satellite.leaf", ...days)];
    // Called without fields, the hook sends an empty list, which stands for all fields.
    const { result } = renderHook(() => useLatestImagery());
    await waitFor(() => expect(result.current.layers).not.toEqual([]));
    // The farm may hold pictures of other fields too, so just the two planted here are compared.
    const layers = result.current.layers.filter(({ field }) => fields.includes(field.id));
    expect(layers.map(({ date }) => date)).toEqual(["2024-06-01", "2024-06-01"]);
  });

  it("names the fields of the latest pictures as they are called by now", async () => {
    const fields = farm
      .records()
      .list("Field", { name: "Pond Field" })
      .map(({ id }) => id);
    const { result } = renderHook(() => ({
      ...useFieldMutations(),
      ...useLatestImagery(fields),
    }));
    await waitFor(() => expect(result.current.layers).toHaveLength(1));
    await act(() => result.current.updateField({ id: fields[0], name: "South" }));
    // The hook joins the pictures with the farm's list of fields by id. The new name comes from
    // that list, not from the picture's record.
    await waitFor(() => expect(result.current.layers[0]?.field.name).toBe("South"));
  });
});

describe("showing the layers", () => {
  // The update at 23:30, five hours behind UTC, falls on 04:30 of June 6 in UTC, one day after
  // `date`. A yield map that told the local day would give June 5.
  const record: FieldLayerFragment = {
    created: "2023-06-05T00:00:00Z",
    crop: null,
    date: "2023-06-05",
    details: null,
    field: {
      id: 7,
      name: "North",
      centroid: null,
      geometry: square,
      group: null,
      isIrrigated: null,
    },
    geometry: null,
    id: 3,
    type: "satellite.leaf",
    updated: "2023-06-05T23:30:00-05:00",
  };

  it("describes a field by its acres and crops", () => {
    const crops = ["Corn", "Soybeans"].map((name) => ({ commodity: { name } }));
    const field = { id: 7, acreage: 80.25, geometry: null };
    expect(getFieldLayers(field, crops)[0].details).toEqual({
      title: "80.3 ac",
      description: "Corn, Soybeans",
    });
    // An empty list says that nothing grows there. Left out altogether, it would mean that the
    // crops aren't known yet, and the description would be empty.
    expect(getFieldLayers({ ...field, acreage: 80 }, [])[0].details).toEqual({
      title: "80 ac",
      description: "No Crop",
    });
  });

  // Clouds of 0 are a known value and are passed on. Otherwise the usable share is taken from 100:
  // 95 leaves 5, which is under 10 and gives null, while 85.4 leaves 14.6, rounded to 15. With
  // neither value the result is NaN, which fails the comparison and gives null.
  it.each([
    [{ clouds: 0 }, 0],
    [{ usable_data_coverage: 95 }, null],
    [{ usable_data_coverage: 85.4 }, 15],
    [{}, null],
    [null, null],
  ])("reads the clouds of %o as %s", (details, clouds) => {
    expect(getCloudCoverage(details)).toBe(clouds);
  });

  it("shows the picture of the kind that was chosen", () => {
    const images = { RGB: { url: "/rgb" }, NDVI: { url: "/ndvi" } };
    const picture = { ...record, details: { images, clouds: 12 } };
    const shown = sanitizeImagery(picture, "NDVI");
    expect(shown).toMatchObject({ type: "imagery", source: "leaf", field_id: 7, id: 3 });
    expect(shown.details).toMatchObject({
      url: "/ndvi",
      description: "Jun 05, 2023",
      data: { cloudCoverage: 12 },
    });
    // The map layer must hold the same address as the details, or the map would draw another
    // picture than the one described.
    expect(shown.layer.layer.details.url).toBe("/ndvi");
    expect(sanitizeImagery(picture).details.url).toBe("/rgb");
    // Neither a kind without an entry in the map nor a record without details may throw: both give
    // an empty text.
    expect(getTypeUrl(picture, "Color Infrared")).toBe("");
    expect(getTypeUrl(record, "NDVI")).toBe("");
  });

  it("tells a yield map's day in UTC and its averages", () => {
    const details = { avg_interpolated_yield: 182.34, avg_moisture: 15.23 };
    const [{ details: shown }] = sanitizeYieldLayers([{ ...record, details }]);
    expect(shown.description).toBe("Jun 6, 2023");
    expect(shown.data?.highlights).toEqual([
      ["Avg Yield", "182.3 bu/ac"],
      ["Avg Moisture", "15.2%"],
    ]);
  });

  it("lists the soils of a survey", () => {
    const soil = (id: number, slope?: string) => ({
      type: "Feature" as const,
      geometry: square,
      properties: { id, name: "webster clay loam, 0 to 2 percent slopes", slope },
    });
    // The second slope loses what follows its comma and is shortened to "0-2% slopes". The first
    // soil has none, so its description ends in the blank that parts acres from slope.
    const features = [soil(1), soil(2, "0 to 2 percent slopes, frequently flooded")];
    const [{ details }] = sanitizeSoilLayers([
      { ...record, geometry: { type: "FeatureCollection", features } },
    ]);
    expect(details.data.info).toMatchObject([
      { id: 1, title: "Webster Clay Loam, 0 To 2 Percent Slopes", description: ["231.1 ac "] },
      { id: 2, description: ["231.1 ac • 0-2% slopes"] },
    ]);
  });
});
