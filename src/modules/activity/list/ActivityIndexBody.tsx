import { capitalize, sumBy } from "lodash-es";
import { useState } from "react";
import { ActivityCard } from "@/components/activity/list";
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { LongList } from "@/components/ro-ru/long-list";
import { Pane } from "@/components/ro-ru/page";
import { usePermissions } from "@/hooks";
import { useViewType } from "@/hooks/useViewType";
import { formatCount } from "@/lib/format";
import { useActivityFilters } from "../filters/useActivityFilters";
import { ActivityListing } from "./ActivityListing";
import { perAcreActivityCost, sumActivityAcreageBy } from "./groupActivities";
import { useActivitiesProvider } from "./useActivitiesProvider";
import type { ListedActivity } from "./useAugmentedActivities";

type Activities = readonly ListedActivity[];

const LIMIT = 5;

const Listing = ({ activities }: { activities: Activities }) => {
  const isPhone = useViewType() === "mobile";
  if (!isPhone) return <ActivityListing activities={activities} />;
  return (
    <LongList gap={Spacing.xsmall} getKey={({ id }) => id} items={activities}>
      {(activity) => <ActivityCard activity={activity} />}
    </LongList>
  );
};

/** The acres that a group's cost is spread over. */
const getAcreage = (activities: Activities, sortCriteria: string) => {
  if (sortCriteria === "cropName") return sumActivityAcreageBy(activities, "crop");
  if (sortCriteria === "status") return sumBy(activities, ({ acreage }) => acreage ?? 0);
  return sumActivityAcreageBy(activities, "field");
};

interface GroupedActivitiesProps {
  activities: Activities;
  groupName: string;
}

/** One group of the list. It shows its first activities, and all on demand. */
const GroupedActivities = ({ activities, groupName }: GroupedActivitiesProps) => {
  const { sortCriteria } = useActivityFilters().filters;
  const canSeeCosts = usePermissions().canRead("is_financial");
  const [isWhole, setWhole] = useState(false);

  const hidden = activities.length - LIMIT;
  const acreage = getAcreage(activities, sortCriteria);
  const cost = Math.round(perAcreActivityCost(activities, acreage));
  const count = formatCount(activities.length, "activity");
  return (
    <Pane
      collapsible
      subtitle={canSeeCosts && acreage > 0 ? `${count} · $${cost} / ac` : count}
      title={sortCriteria === "fieldName" ? groupName : capitalize(groupName)}
    >
      <Listing activities={isWhole ? activities : activities.slice(0, LIMIT)} />
      {hidden > 0 && (
        <Button color="primary" link onClick={() => setWhole(!isWhole)}>
          {isWhole ? "Hide" : "Show"} {hidden} more...
        </Button>
      )}
    </Pane>
  );
};

/** The activities that passed the filters, in groups or as one list by date. */
export const ActivityIndexBody = () => {
  const { groupedActivities } = useActivitiesProvider();
  const { sortCriteria } = useActivityFilters().filters;
  if (sortCriteria === "date" || sortCriteria === "dateAsc") {
    return <Listing activities={groupedActivities[0]?.[1] ?? []} />;
  }
  return groupedActivities.map(([name, activities]) => (
    <GroupedActivities key={name} activities={activities} groupName={name} />
  ));
};
