/*
 * Lets a rate be chosen from one of two sets of options, which the buttons switch. The state holds
 * the current set and the chosen rate, and each switch drops the rate.
 */
import { useState } from "react";
import { RateChooser } from "@/components/product";
import { ChooserDemo } from "./ChooserDemo";

const total = { label: "total", value: "TOTAL" };
const kinds = [
  {
    options: [{ label: "/ ac", value: "PER_ACRE" }, total],
    text: "Activity Input rates",
  },
  {
    options: [{ label: "/ unit", value: "PER_UNIT" }, total],
    text: "Purchase Input rates",
  },
];

/** Chooses what an amount or a price refers to. */
export const RateChooserDemo = () => {
  // Holds an element of the list itself, because the current kind is recognised by identity; a
  // copy would match no button.
  const [current, setCurrent] = useState(kinds[0]);
  const [rate, setRate] = useState<string>();
  return (
    <ChooserDemo
      kinds={kinds.map((kind) => ({
        isCurrent: kind === current,
        onClick: () => {
          // Without this, pressing the button of the current kind would clear the rate.
          if (kind === current) return;
          setCurrent(kind);
          // PER_ACRE, for example, is no option of the purchase rates and must not outlive the
          // switch. TOTAL is cleared too, although both sets have it.
          setRate(undefined);
        },
        text: kind.text,
      }))}
      label="Rate"
      onClear={rate ? () => setRate(undefined) : undefined}
      title="RateChooser"
      value={rate}
    >
      <RateChooser
        onChange={(value) => {
          console.log("new rate: ", value);
          setRate(value);
        }}
        options={current?.options ?? []}
        value={rate}
      />
    </ChooserDemo>
  );
};
