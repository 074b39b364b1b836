import { PlainSelect } from "./PlainSelect";

export interface RateOption {
  label: string;
  value: string;
}

interface RateChooserProps {
  hasError?: boolean;
  onChange: (rate: string) => void;
  onMenuClose?: () => void;
  options: readonly RateOption[];
  value?: string | null;
}

/** What an amount or a price refers to: an acre, a unit or the whole. */
export const RateChooser = (props: RateChooserProps) => (
  <PlainSelect aria-label="Rate" {...props} getOptionLabel={({ label }) => label} />
);
