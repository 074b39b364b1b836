/*
 * Shows text, number, date and rate inputs in the states that a form brings: empty, filled, locked
 * and with an error. The inner components hold the state that their inputs need, since a
 * controlled input must get its value back after a change. The exported component holds no state
 * and only sets the examples below each other. Where an output element follows the inputs, it
 * prints the state as it stands, so what the inputs report can be read on the page.
 */
import { useState } from "react";
import { DatePicker } from "@/components/ra-di";
import { FormGroup } from "@/components/ro-ru/form";
import {
  type AmountRate,
  BasicInput,
  Input,
  NumericInput,
  RateSelector,
} from "@/components/ro-ru/input";
import { Example } from "../gallery/Example";

const NumbersExample = () => {
  // All three stay strings from the first render on, so an empty input is "" and not 0. At the
  // start the output reads {"acres":"","price":"4.15","count":"12"}, with quotes around the
  // numbers.
  const [acres, setAcres] = useState("");
  const [price, setPrice] = useState("4.15");
  const [count, setCount] = useState("12");
  return (
    <>
      <FormGroup label="Acres">
        <NumericInput
          value={acres}
          onChange={(event) => setAcres(event.target.value)}
          step={1}
          suffix="ac"
        />
      </FormGroup>
      <FormGroup label="Price">
        <NumericInput
          type="currency"
          value={price}
          onChange={(event) => setPrice(event.target.value)}
          suffix="/ bu"
        />
      </FormGroup>
      <FormGroup label="Loads">
        <NumericInput
          type="integer"
          min={0}
          value={count}
          onChange={(event) => setCount(event.target.value)}
        />
      </FormGroup>
      <output>{JSON.stringify({ acres, price, count })}</output>
    </>
  );
};

const RateExample = () => {
  // Only the rate is state. The amount is uncontrolled, so switching the rate leaves the 120 as it
  // was typed and converts nothing.
  const [rate, setRate] = useState<AmountRate>("PER_ACRE");
  return (
    <Input
      aria-label="Amount"
      defaultValue="120"
      suffix={<RateSelector selected={rate} onClick={setRate} />}
    />
  );
};

const DaysExample = () => {
  // Undefined stands for no chosen day. The same state bounds the second picker: at first its min
  // is 2026-04-15, and without a day it has no min.
  const [day, setDay] = useState<string | undefined>("2026-04-15");
  return (
    <>
      <FormGroup label="Planted">
        <DatePicker value={day} onChange={setDay} />
      </FormGroup>
      <FormGroup label="Harvested" error="Harvested is a required field">
        <DatePicker min={day} />
      </FormGroup>
      <output>{day}</output>
    </>
  );
};

export const InputExamples = () => (
  <>
    <Example title="Text">
      <FormGroup label="Name">
        <Input placeholder="Name of the field" />
      </FormGroup>
      <FormGroup label="Bin">
        <Input defaultValue="940" suffix="bu" />
      </FormGroup>
      <FormGroup label="Locked">
        <Input defaultValue="Only to read" disabled />
      </FormGroup>
      <FormGroup label="Delivery" error="Not a date">
        <Input defaultValue="soon" />
      </FormGroup>
    </Example>
    <Example title="Numbers" note="Only what reads as a number can be typed or pasted.">
      <NumbersExample />
    </Example>
    <Example title="Days" note="Chosen in the browser's or the phone's own calendar.">
      <DaysExample />
    </Example>
    <Example title="Per acre or total">
      <RateExample />
    </Example>
    <Example title="Without a border">
      <BasicInput aria-label="Plain" defaultValue="In a table's cell" />
    </Example>
  </>
);
