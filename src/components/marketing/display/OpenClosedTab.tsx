/*
 * Offers the two contract statuses as a segmented control that keeps no choice itself: the caller
 * passes `value` and must update it from `onChange` for the selection to move.
 */
import type { ContractStatus } from "@/collection/graphql/generated";
import { SegmentedControl } from "@/components/ro-ru/picker";

interface OpenClosedTabProps {
  value: ContractStatus;
  onChange: (status: ContractStatus) => void;
}

const options: { label: string; optionValue: ContractStatus }[] = [
  { label: "Open", optionValue: "OPEN" },
  { label: "Closed", optionValue: "CLOSED" },
];

/** Chooses between open and closed contracts. */
export const OpenClosedTab = ({ onChange, value }: OpenClosedTabProps) => (
  <SegmentedControl options={options} value={value} onChange={onChange} />
);
