/*
 * Stacks the attachments, the notes and, for days late enough, the weather of an activity. The
 * weather is loaded by WeatherSummary itself, so leaving that block out also spares its request.
 */
import type { ActivityDetailFragment } from "@/collection/graphql/generated";
import { Label, SectionHeader } from "@/components/activity/styles";
import { Stack } from "@/components/ro-ru/page";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { ActivityAttachments } from "./attachments/ActivityAttachments";
import { WeatherSummary } from "./WeatherSummary";

/** The weather service knows no day before the next one. */
const LAST_DAY_WITHOUT_WEATHER = "2021-08-01";

/**
 * `pre-line` keeps the line breaks that were typed, and `anywhere` breaks a long unbroken word
 * that would otherwise widen the column.
 */
const { notes: notesLook } = kitStyleSheet.create({
  notes: { overflowWrap: "anywhere", whiteSpace: "pre-line" },
});

/** What stands beside the facts of an activity. */
export const ActivitySidebar = ({ activity }: { activity: ActivityDetailFragment }) => {
  const { date, field, notes } = activity;
  // Dates are compared as text, which works because year, month and day stand in that order with
  // leading zeros: "2021-08-02" passes, "2021-08-01" does not.
  return (
    <Stack space="15px">
      <div>
        <SectionHeader borderless label="Attachments" />
        <ActivityAttachments activity={activity} />
      </div>
      <div>
        <Label>Notes</Label>
        <div className={kitStyleSheet.css(notesLook)}>{notes || "--"}</div>
      </div>
      {date > LAST_DAY_WITHOUT_WEATHER && (
        <div>
          <Label>Weather for {date}</Label>
          <WeatherSummary field={field} startDateTime={`${date}T00:00:00Z`} />
        </div>
      )}
    </Stack>
  );
};
