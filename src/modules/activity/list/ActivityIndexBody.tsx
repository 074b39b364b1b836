/*
 * Draws the filtered activities either as one run of rows or as collapsible groups, depending on
 * the sort order. Groups and order both come ready from useActivitiesProvider; nothing is sorted
 * here. A group keeps for itself whether it is shown whole, while GroupList collects the names of
 * the groups that were toggled and passes them to LongList as kept. Rows are cards on a phone and
 * a table elsewhere.
 */
import { capitalize, sumBy, union } from "lodash-es";
import { useState } from "react";
import { ActivityCard } from "@/components/activity/list";
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { LongList } from "@/components/ro-ru/long-list";
import { Pane } from "@/components/ro-ru/page";
import { usePermissions } from "@/hooks";
import { useViewType } from "@/hooks/useViewType";
import { formatCount } from "@/lib/format";
import { ActivityListing } from "./ActivityListing";
import { type ActivityGroups, perAcreActivityCost, sumActivityAcreageBy } from "./groupActivities";
import { useActivitiesProvider } from "./useActivitiesProvider";
import type { ListedActivity } from "./useAugmentedActivities";

type Activities = readonly ListedActivity[];

/**
 * Also sets short in GroupList: 100 / 5 = 20.
 */
const LIMIT = 5;
/** With or without products, in pixels. */
const CARD_HEIGHT = 92;
/** Of a group with as many activities, in pixels. */
const GROUP_HEIGHT = 450;

const getName = ([name]: ActivityGroups[number]) => name;

const Listing = ({ activities }: { activities: Activities }) => {
  const isPhone = useViewType() === "mobile";
  if (!isPhone) return <ActivityListing activities={activities} />;
  return (
    <LongList
      estimatedHeight={CARD_HEIGHT}
      gap={Spacing.xsmall}
      getKey={({ id }) => id}
      items={activities}
    >
      {(activity) => <ActivityCard activity={activity} />}
    </LongList>
  );
};

/** The acres that a group's cost is spread over. */
const getAcreage = (activities: Activities, sortCriteria: string) => {
  // A crop worked twice counts once: two activities on the same 40 acre crop give 40 acres, where
  // the status case below adds up the acreage of both activities.
  if (sortCriteria === "cropName") return sumActivityAcreageBy(activities, "crop");
  if (sortCriteria === "status") return sumBy(activities, ({ acreage }) => acreage ?? 0);
  return sumActivityAcreageBy(activities, "field");
};

interface ActivityGroupProps {
  activities: Activities;
  name: string;
  /** Hears when more or less of the group is shown. */
  onToggle: () => void;
  sortCriteria: string;
}

/** One group of the list. It shows its first activities, and all on demand. */
const ActivityGroup = ({ activities, name, onToggle, sortCriteria }: ActivityGroupProps) => {
  const canSeeCosts = usePermissions().canRead("is_financial");
  const [isWhole, setWhole] = useState(false);

  // With 8 activities 3 are hidden; with 5 or fewer this is zero or negative, and the button is
  // left out. It doesn't depend on isWhole, so the button stays to fold the group again.
  const hidden = activities.length - LIMIT;
  const acreage = getAcreage(activities, sortCriteria);
  const cost = Math.round(perAcreActivityCost(activities, acreage));
  const count = formatCount(activities.length, "activity");
  const toggle = () => {
    setWhole(!isWhole);
    onToggle();
  };
  // A group without acres shows its count alone, since its cost would read as $0. Field names skip
  // capitalize because it also lowers the rest of the text.
  return (
    <Pane
      collapsible
      onToggle={onToggle}
      subtitle={canSeeCosts && acreage > 0 ? `${count} · $${cost} / ac` : count}
      title={sortCriteria === "fieldName" ? name : capitalize(name)}
    >
      <Listing activities={isWhole ? activities : activities.slice(0, LIMIT)} />
      {hidden > 0 && (
        <Button color="primary" link onClick={toggle}>
          {isWhole ? "Hide" : "Show"} {hidden} more...
        </Button>
      )}
    </Pane>
  );
};

interface ActivityGroupsProps {
  groups: ActivityGroups;
  sortCriteria: string;
}

/** A group for each field may make a thousand. */
const GroupList = ({ groups, sortCriteria }: ActivityGroupsProps) => {
  // A name is added at the first toggle and not taken out again; union keeps it from being listed
  // twice.
  const [toggled, setToggled] = useState<readonly string[]>([]);
  return (
    <LongList
      estimatedHeight={GROUP_HEIGHT}
      getKey={getName}
      items={groups}
      kept={toggled}
      short={100 / LIMIT}
    >
      {([name, activities]) => (
        <ActivityGroup
          activities={activities}
          name={name}
          onToggle={() => setToggled((names) => union(names, [name]))}
          sortCriteria={sortCriteria}
        />
      )}
    </LongList>
  );
};

/** The activities that passed the filters, in groups or as one list by date. */
export const ActivityIndexBody = () => {
  const { groupedActivities, sortCriteria } = useActivitiesProvider();
  if (sortCriteria === "date" || sortCriteria === "dateAsc") {
    return <Listing activities={groupedActivities[0]?.[1] ?? []} />;
  }
  // The key makes a new GroupList for another order, so that toggled names and groups shown whole
  // don't carry over from the old one.
  return <GroupList key={sortCriteria} groups={groupedActivities} sortCriteria={sortCriteria} />;
};
