/*
 * Turns the raw values of an activity into a grid of labelled facts. Everything comes from the one
 * `activity` prop and nothing is loaded or stored here. A planned activity gets other terms than a
 * finished one, and values that may be missing, such as type, field group, equipment or people,
 * get a word or a dash in their place.
 */
import dayjs from "dayjs";
import { capitalize, upperFirst } from "lodash-es";
import type { ActivityDetailFragment } from "@/collection/graphql/generated";
import { Definition, SectionHeader, StyledGrid, styles } from "@/components/activity/styles";
import { Link } from "@/components/ro-ru/link";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { usePermissions } from "@/hooks";
import { addressOf } from "@/lib/addressOf";
import { writeDecimals } from "@/lib/decimal";
import { dollarFormat } from "@/lib/marketing-format";
import { AttributeListing } from "./AttributeListing";

/**
 * Takes the activity's own fields as props by being spread from it. The text is shown as given,
 * and the flags merely pick the colour: neither green nor red applies to an activity that is
 * planned and not yet due.
 */
const Status = ({ isCancelled, isDone, isOverdue, statusText }: ActivityDetailFragment) => (
  <span
    className={kitStyleSheet.css(
      isDone && styles.greenText,
      (isCancelled || isOverdue) && styles.redText,
    )}
  >
    {statusText}
  </span>
);

/** What was done, where, by whom, and at what cost. */
export const ActivityFacts = ({ activity }: { activity: ActivityDetailFragment }) => {
  // Without this permission both cost facts are left out altogether, terms included, so nothing
  // hints at a hidden amount.
  const canSeeCosts = usePermissions().canRead("is_financial");
  const { acreage, crop, date, field, isPlanned, people, type } = activity;
  // A date without a time is parsed as local midnight, so "2021-03-05" reads "March 05, 2021" in
  // every time zone. `upperFirst` leaves the rest of a name alone ("north 40" becomes "North 40"),
  // while `capitalize` also lowers what follows, which suits a category in capitals. An acreage of
  // 80 is written "80.00 ac".
  return (
    <section>
      <SectionHeader label="Activity Details" />
      <StyledGrid>
        <Definition inline term={isPlanned ? "Target date" : "Completed date"}>
          {dayjs(date).format("MMMM DD, YYYY")}
        </Definition>
        <Definition inline term="Field">
          <Link href={addressOf.field(field.id)}>{upperFirst(field.name)}</Link>
        </Definition>
        <Definition inline term="Type">
          {type ? upperFirst(type.name) : "Unknown"}
        </Definition>
        <Definition inline term="Category">
          {type ? capitalize(type.category) : "--"}
        </Definition>
        <Definition inline term="Crop">
          {upperFirst(crop.commodity.name)}
        </Definition>
        <Definition inline term="Activity area">{`${writeDecimals(acreage, 2)} ac`}</Definition>
        {canSeeCosts && (
          <>
            <Definition inline term="Operational cost">
              {`${dollarFormat(activity.operationalCostPerAcre)} / ac`}
            </Definition>
            <Definition inline term="Total cost">
              {`${dollarFormat(activity.totalCostPerAcre)} / ac`}
            </Definition>
          </>
        )}
        <Definition inline term="Field group">
          {field.group ? upperFirst(field.group.name) : "None"}
        </Definition>
        <Definition inline term="Status">
          <Status {...activity} />
        </Definition>
        <Definition term="Equipment">
          <AttributeListing
            attribute={[...activity.tractors, ...activity.implements]}
            emptyMessage="No equipment for this activity."
          />
        </Definition>
        <Definition term={isPlanned ? "Assigned to" : "Completed by"}>
          <AttributeListing
            attribute={people}
            emptyMessage="No people are assigned to this activity."
          />
        </Definition>
      </StyledGrid>
    </section>
  );
};
