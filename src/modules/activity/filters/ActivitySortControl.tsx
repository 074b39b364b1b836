/*
 * Lets the user choose the order of the activities, as grouped buttons or as a dropdown. Both
 * variants go through choose, which saves the choice in the user's configuration and reports it to
 * the parent.
 */
import { useUserConfig } from "@/collection/graphql/userConfig";
import { GroupedButtons } from "@/components/ro-ru/button";
import { Select } from "@/components/ro-ru/choice";

interface ActivitySortControlProps {
  onChange: (sortCriteria: string) => void;
  value: string;
  variant: "buttons" | "dropdown";
}

const options = [
  { id: "category", label: "Category" },
  { id: "fieldName", label: "Field name" },
  { id: "cropName", label: "Commodity" },
  { id: "status", label: "Status" },
  { id: "date", label: "Date" },
];

/** Orders the list, now and at the next visit. A second press on "Date" turns the order round. */
export const ActivitySortControl = ({ onChange, value, variant }: ActivitySortControlProps) => {
  const userConfig = useUserConfig();
  const choose = (id: string) => {
    // With value "date", a press on "Date" reports "dateAsc". The next press finds value
    // "dateAsc", so it isn't turned and reports "date" again.
    const isTurned = variant === "buttons" && id === "date" && value === "date";
    // Saves the plain id, so a turned order lasts only until the filters are next built from the
    // saved one.
    userConfig("activitySortCriteria", id);
    onChange(isTurned ? "dateAsc" : id);
  };
  if (variant === "dropdown") {
    return (
      <Select
        block
        onChange={({ target }) => choose(target.value)}
        options={[
          { disabled: true, label: "", value: "" },
          ...options.map(({ id, label }) => ({ label, value: id })),
        ]}
        defaultValue=""
      />
    );
  }
  // "dateAsc" has no button of its own, so "Date" stays selected for both directions.
  return (
    <GroupedButtons
      borderless
      onClick={({ id }) => choose(String(id))}
      options={options}
      selected={{ id: value === "dateAsc" ? "date" : value }}
    />
  );
};
