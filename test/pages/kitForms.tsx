/** What depends on the real clipboard, the real keyboard and real scrolling. */
import "@/components/ro-ru/styles/global.css";
import "@/lib/scripts/registerScriptLoading";
import { useState } from "react";
import { createRoot } from "react-dom/client";
import { DatePicker } from "@/components/ra-di";
import { TagSelectGroup } from "@/components/ro-ru/choice";
import { FormGroup } from "@/components/ro-ru/form";
import { NumericInput } from "@/components/ro-ru/input";
import { Chooser } from "@/components/ro-ru/picker";
import { DataTable } from "@/components/ro-ru/table";

/**
 * Names come out of order yet each occurs once, since 7 and 5000 share no factor: index 1 gives
 * "Field 7" and index 715 gives "Field 5". Acres run from 0 to 639.9 in tenths, starting again
 * after 6400 steps, so sorting by either column visibly moves rows.
 */
const fields = Array.from({ length: 5000 }, (_, index) => ({
  name: `Field ${(index * 7) % 5000}`,
  acres: ((index * 37) % 6400) / 10,
}));

/**
 * Eight repeats make a name of 288 characters, far wider than a compact table's column.
 */
const products = [{ name: "Fungicide with drift control agent, ".repeat(8), cost: "$52.00" }];

/**
 * `as const` keeps the keys as literal types. In a constant outside the JSX they would widen to
 * plain strings.
 */
const productColumns = [
  { heading: "Product", isMain: true, sortBy: "name" as const },
  { heading: "Cost", sortBy: "cost" as const },
];

const kinds = [
  { label: "Seed", value: "SEED" },
  { label: "Water", value: "WATER" },
];

/**
 * The output named "Reported" shows the state kept here, so a test reads what the inputs handed to
 * `onChange` and not what they display. Before any input it holds a space and "undefined".
 */
const Page = () => {
  const [kind, setKind] = useState<string | undefined>("SEED");
  const [price, setPrice] = useState("");
  const [day, setDay] = useState<string>();
  return (
    <main>
      <FormGroup label="Price">
        <NumericInput
          type="currency"
          value={price}
          onChange={(event) => setPrice(event.target.value)}
        />
      </FormGroup>
      <FormGroup label="Day">
        <DatePicker value={day} onChange={setDay} />
      </FormGroup>
      <TagSelectGroup id="kind" label="Kind" onChange={setKind} options={kinds} value={kind} />
      <DataTable columns={productColumns} isCompact values={products} />
      <output aria-label="Reported">{`${price} ${day}`}</output>
      <Chooser
        aria-label="Field"
        getOptionLabel={({ name }) => name}
        getOptionValue={({ name }) => name}
        options={fields}
      />
      <DataTable
        columns={[
          { heading: "Field", sortBy: "name" },
          { heading: "Acres", sortBy: "acres", type: "number" },
        ]}
        values={fields}
      />
    </main>
  );
};

const layout = document.getElementById("layout");
if (layout) createRoot(layout).render(<Page />);
