/*
 * Shows the pickers for fields, text, periods and years with small fixed lists. The search and the
 * segments keep what they report in state, while the choosers start from a default value and keep
 * their choice themselves.
 */
import { useState } from "react";
import { FormGroup } from "@/components/ro-ru/form";
import { Chooser, Search, SegmentedControl, YearPicker } from "@/components/ro-ru/picker";
import { Example } from "../gallery/Example";

/**
 * Label and value are the same name, so the names must differ from each other.
 */
const fields = ["Creek bottom", "Home quarter", "North 40", "Old railway", "South 40"].map(
  (label) => ({ label, value: label }),
);
const periods = [
  { label: "WEEK", optionValue: 7 },
  { label: "MONTH", optionValue: 30 },
  { label: "SEASON", optionValue: 180 },
];
const years = [2027, 2026, 2025, 2024, 2023, 2022];
/**
 * A set that disables the first and the last of the years above, which leaves 2023 to 2026 to
 * choose from.
 */
const yearsWithoutCrops = new Set([2027, 2022]);

const SearchExample = () => {
  // An empty search renders an empty output, as the text is built only for a search that isn't
  // empty.
  const [search, setSearch] = useState("");
  return (
    <>
      <Search onChange={setSearch} placeholder="Search fields" tooltip="By name or crop" />
      <output>{search && `Searched for ${search}`}</output>
    </>
  );
};

const SegmentsExample = () => {
  // The value is matched by number and not by label: 30 is the optionValue of MONTH, so that
  // segment is chosen first.
  const [days, setDays] = useState(30);
  return <SegmentedControl options={periods} value={days} onChange={setDays} />;
};

export const PickerExamples = () => (
  <>
    <Example title="Chooser">
      <FormGroup label="Field">
        <Chooser options={fields} aria-label="Field" />
      </FormGroup>
      <FormGroup label="Fields">
        <Chooser options={fields} aria-label="Fields" isMulti defaultValue={fields.slice(0, 2)} />
      </FormGroup>
      <FormGroup label="Locked">
        <Chooser options={fields} aria-label="Locked" isDisabled defaultValue={fields[0]} />
      </FormGroup>
    </Example>
    <Example title="Search" note="It reports when typing pauses.">
      <SearchExample />
    </Example>
    <Example title="Segments">
      <SegmentsExample />
    </Example>
    <Example title="Years" note="The crop year of the whole page.">
      <YearPicker years={years} disabledYears={yearsWithoutCrops} />
    </Example>
  </>
);
