import dayjs from "dayjs";
import { type ChangeEvent, type ComponentProps, useState } from "react";
import { withBorder } from "@/components/ro-ru/input/withBorder";
import { useConfig } from "../ConfigProvider";
import { DateField } from "./DateField";

/** How date fields write a day. */
const FIELD_FORMAT = "YYYY-MM-DD";

/** Without a last day, a year would take six digits. */
const LAST_DAY = "9999-12-31";

/** "M/d/yyyy" in the letters of the date library. */
const toLibraryFormat = (format: string) => format.replace(/y/g, "Y").replace(/d/g, "D");

/** The day for a date field; the empty text for what is no day. */
const toFieldDay = (day?: string | null): string => {
  const date = dayjs(day || Number.NaN);
  return date.isValid() ? date.format(FIELD_FORMAT) : "";
};

const writeDay = (fieldDay: string, format: string): string =>
  dayjs(fieldDay).format(toLibraryFormat(format));

const BorderedDateField = withBorder(DateField);

interface DatePickerProps
  extends Omit<
    ComponentProps<typeof BorderedDateField>,
    "controlled" | "max" | "min" | "onChange" | "type" | "value"
  > {
  /** A day as "2024-04-15", or as the output format writes it. */
  value?: string | null;
  /** Hears a chosen day as the output format writes it, and nothing when it is cleared. */
  onChange?: (day?: string) => void;
  /** Such as "M/d/yyyy"; that of the configuration unless given. */
  outputFormat?: string;
  /** The first and the last day that may be chosen. */
  min?: string | null;
  max?: string | null;
}

/** What stands in the field until it is left. */
interface Typing {
  day: string;
  /** The day that was chosen when the typing began. */
  before: string;
  /** The day that the screen was last told. */
  told: string;
  /** Outside the days that may be chosen. */
  isOutside: boolean;
}

/** While its year is typed, a day runs through the first centuries. */
const isWhole = (day: string) => !day || day >= "1000";

/** Who writes "25" and leaves it at that means 2025. */
const withCentury = (day: string) => day.replace(/^00(?=\d\d-)/, "20");

/** Chooses a day with the browser's or the phone's own calendar. */
export const DatePicker = ({
  value,
  onChange,
  outputFormat,
  min,
  max,
  onBlur,
  onKeyDown,
  ...props
}: DatePickerProps) => {
  const { datePicker } = useConfig();
  const [typing, setTyping] = useState<Typing>();
  const chosen = toFieldDay(value);
  const first = toFieldDay(min);
  const last = toFieldDay(max) || LAST_DAY;

  const tell = (day: string) => {
    const format = outputFormat ?? datePicker.outputFormat;
    onChange?.(day ? writeDay(day, format) : undefined);
  };

  const change = ({ target }: ChangeEvent<HTMLInputElement>) => {
    const day = target.value;
    const { rangeOverflow, rangeUnderflow, valid } = target.validity;
    const { before = chosen, told = chosen } = typing ?? {};
    const isOutside = isWhole(day) && (rangeOverflow || rangeUnderflow);
    let choice = valid && isWhole(day) ? day : told;
    // Month and day are typed first, and have made a day of the former year by then.
    if (isOutside) choice = before;
    if (choice !== told) tell(choice);
    setTyping({ day, before, told: choice, isOutside });
  };

  /** What is still no day to choose gives way to the chosen one. */
  const finish = () => {
    const day = typing && withCentury(typing.day);
    const isChoice = day !== typing?.day && day && day >= first && day <= last;
    if (isChoice && day !== typing?.told) tell(day);
    setTyping(undefined);
  };

  return (
    <BorderedDateField
      aria-label={props.placeholder}
      {...props}
      hasError={typing?.isOutside || props.hasError}
      max={last}
      min={first}
      onBlur={(event) => {
        finish();
        onBlur?.(event);
      }}
      onChange={change}
      onKeyDown={(event) => {
        // Sends the form while the field still has the focus.
        if (event.key === "Enter") finish();
        onKeyDown?.(event);
      }}
      value={typing?.day ?? chosen}
    />
  );
};
