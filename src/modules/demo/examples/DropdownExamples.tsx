/*
 * Shows two kinds of dropdown: a menu whose chosen value is held in state, and a panel that opens
 * from a button and takes free content.
 */
import { useState } from "react";
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { DropDown, DropdownMenu } from "@/components/ro-ru/dropdown";
import { Example } from "../gallery/Example";

const orders = [
  { label: "Name", value: "name" },
  { label: "Acres", value: "acres" },
  { label: "Planting date", value: "planted" },
];

/**
 * The state holds an option's value, not its label, so the start value "acres" selects the entry
 * labelled Acres.
 */
const SortExample = () => {
  const [order, setOrder] = useState("acres");
  return <DropdownMenu options={orders} value={order} onChange={setOrder} />;
};

/**
 * Shrinking the wrapper to its content and giving it an automatic left margin puts the button at
 * the right edge. The link inside the panel is there to try out closing by a link.
 */
export const DropdownExamples = () => (
  <>
    <Example title="Choice">
      <SortExample />
    </Example>
    <Example
      title="Panel"
      note="Only for desktop widths. A click beside it or on a link closes it."
    >
      <div style={{ width: "fit-content", marginLeft: "auto" }}>
        <DropDown target={<Button icon="alertInactive">Alerts</Button>} height={160}>
          <div style={{ padding: Spacing.regular }}>
            <p>Rain on three fields</p>
            <a href="#demo/kit?section=dropdown">View all</a>
          </div>
        </DropDown>
      </div>
    </Example>
  </>
);
