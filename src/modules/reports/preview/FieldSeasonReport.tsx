/*
 * Lists fields, and below each its crops with a one-row summary and the activities by type.
 * `FieldSeasonReport` gives the fields to `LongList`, whose child function draws a `FieldReport`,
 * and that draws a `CropReport` for each crop.
 */
import { Spacing } from "@/components/ro-ru/constants";
import { LongList } from "@/components/ro-ru/long-list";
import type { FieldSeasonData } from "./ReportAnswer";
import { TabularReport } from "./TabularReport";

type Season = FieldSeasonData["fields"][number];
type CropSeason = Season["crops"][number];

/** The summary of a crop has these columns on every farm. */
const columns = [
  { id: "acreage", title: "Crop Acres", type: "number" },
  { id: "crop", title: "Crop", type: "string" },
  { id: "yield", title: "Yield", type: "string" },
  { id: "cost", title: "Production Cost", type: "string" },
];

/**
 * The keys of the summary row must match the ids in `columns`, else a cell stays empty. Inputs are
 * checked for rows first, because `TabularReport` would put its notice of missing data under their
 * heading; the activities' own table has no such check.
 */
const CropReport = ({ activities, crop }: CropSeason) => (
  <>
    <TabularReport
      columns={columns}
      rows={[
        {
          acreage: crop.acreage,
          cost: crop.total_cost_total,
          crop: crop.commodity.name,
          yield: crop.yield_per_acre,
        },
      ]}
    />
    {activities.map((group) => (
      <section key={group.type.name} aria-label={group.type.name}>
        <h3>{group.type.name}</h3>
        <TabularReport {...group.activities} />
        {group.inputs && group.inputs.rows.length > 0 && (
          <>
            <h4>Inputs</h4>
            <TabularReport {...group.inputs} />
          </>
        )}
      </section>
    ))}
  </>
);

/**
 * Group "North" and field "Home" give "North - Home"; without a group `filter(Boolean)` leaves
 * just "Home".
 */
const FieldReport = ({ crops, field }: Season) => (
  <section>
    <h2>{[field.group?.name, field.name].filter(Boolean).join(" - ")}</h2>
    {crops.map((season) => (
      <CropReport key={season.crop.id} {...season} />
    ))}
  </section>
);

const getKey = ({ field }: Season) => field.id;

/** What was done on each field, crop by crop. */
export const FieldSeasonReport = ({ data }: { data: FieldSeasonData }) => (
  <LongList estimatedHeight={1500} gap={Spacing.xxlarge} getKey={getKey} items={data.fields}>
    {(season) => <FieldReport {...season} />}
  </LongList>
);
