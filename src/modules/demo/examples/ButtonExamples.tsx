/*
 * Shows the button components in their variants, grouped into titled examples for the demo
 * gallery. Looks that need no memory are written straight into the exported component, while demos
 * that must react to a press are small components with a state of their own. Most of those write
 * the last action as text into an output element, so a press has a visible result without touching
 * any record. The grouped buttons instead feed the chosen option back in as the selected one. No
 * state is shared between demos, so each can be changed alone.
 */
import { useState } from "react";
import {
  BulkActions,
  Button,
  ClearAllButton,
  DropdownButton,
  FilterButton,
  GroupedButtons,
  LeftButton,
  PopoverButton,
  SortButton,
} from "@/components/ro-ru/button";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { Cluster, Stack } from "@/components/ro-ru/page";
import { Example } from "../gallery/Example";

/**
 * The tuple keeps its literal types, so a mapped entry still fits a colour prop that takes only
 * certain names. White is not in the list because it has a row of its own on a blue ground.
 */
const colors = ["default", "primary", "secondary", "danger"] as const;
/**
 * Each entry serves as React key, size prop and caption at once, so an entry may not appear twice.
 */
const sizes = ["xl", "lg", "md", "rg", "mn", "sm", "xs"] as const;
/**
 * Without the const assertion "wrap" would widen to string, which React's style type refuses for
 * flexWrap. The row for white buttons spreads this object and adds a background and padding to it.
 */
const wrap = { flexWrap: "wrap" } as const;

/**
 * The selection is fixed: no action changes the three ids, they only replace the text below. The
 * count in the status is written by hand, so it has to be altered together with the array.
 */
const BulkExample = () => {
  const [done, setDone] = useState("");
  return (
    <Stack>
      <BulkActions
        selection={[1, 2, 3]}
        selectionStatus="3 activities"
        options={[
          { label: "Mark as done", icon: "check", onClick: () => setDone("Marked as done") },
          { label: "Print", icon: "print", onClick: () => setDone("Printed") },
        ]}
        danger={{ action: () => setDone("Deleted") }}
      />
      <output>{done}</output>
    </Stack>
  );
};

/**
 * The last label is the number 0, not a string. Zero is falsy, so this entry shows whether a label
 * is still drawn when a plain truth test would take it for missing.
 */
const rates = [
  { id: "acre", label: "/ ac", name: "per acre" },
  { id: "total", label: "total", name: "total" },
  { id: "zero", label: 0, name: "nothing" },
];

const GroupedExample = () => {
  // State holds the whole option object rather than its id. The list lives outside the component,
  // so the selected object stays identical to its entry from one render to the next.
  const [selected, setSelected] = useState(rates[0]);
  return (
    <GroupedButtons
      title="Rate"
      hasDescription
      options={rates}
      selected={selected}
      onClick={setSelected}
    />
  );
};

const MenuExample = () => {
  const [picked, setPicked] = useState("");
  // Both popover buttons get this same menu and write to the same state, so the output shows the
  // latest pick from either. The const assertion keeps "danger" a literal and makes the list
  // read-only.
  const menu = [
    { label: "Edit field", icon: "edit", onSelect: () => setPicked("Edit field") },
    { label: "Delete field", color: "danger", onSelect: () => setPicked("Delete field") },
  ] as const;
  return (
    <Cluster>
      <PopoverButton options={menu} />
      <PopoverButton options={menu} size="lg" primary />
      <output>{picked}</output>
    </Cluster>
  );
};

/**
 * The main button and the menu end in the same state by two ways: onClick sets a fixed text, while
 * onSelect receives the chosen option and takes its text. The options carry no handlers, so
 * choosing "Plan work" reaches the output only through onSelect.
 */
const SplitExample = () => {
  const [picked, setPicked] = useState("");
  return (
    <Cluster>
      <DropdownButton
        buttonText="Log activity"
        onClick={() => setPicked("Log activity")}
        options={[{ text: "Assign work" }, { text: "Plan work" }]}
        onSelect={({ text }) => setPicked(text)}
      />
      <output>{picked}</output>
    </Cluster>
  );
};

export const ButtonExamples = () => (
  <>
    <Example title="Colours and looks">
      <Stack>
        <Cluster style={wrap}>
          {colors.map((color) => (
            <Button key={color} color={color}>
              {color}
            </Button>
          ))}
        </Cluster>
        <Cluster style={wrap}>
          {colors.map((color) => (
            <Button key={color} color={color} hollow>
              hollow {color}
            </Button>
          ))}
        </Cluster>
        <Cluster style={wrap}>
          {colors.map((color) => (
            <Button key={color} color={color} link>
              link {color}
            </Button>
          ))}
        </Cluster>
        <Cluster style={{ ...wrap, background: UIColors.graindelBlue, padding: Spacing.regular }}>
          <Button color="white">white</Button>
          <Button color="white" hollow>
            hollow white
          </Button>
          <Button color="white" link>
            link white
          </Button>
        </Cluster>
      </Stack>
    </Example>
    <Example title="Sizes">
      <Cluster style={wrap}>
        {sizes.map((size) => (
          <Button key={size} color="primary" size={size} icon="add">
            {size}
          </Button>
        ))}
      </Cluster>
    </Example>
    <Example title="States" note="A button that waits still takes clicks: callers guard.">
      <Cluster style={wrap}>
        <Button color="primary" loading>
          Saving
        </Button>
        <Button color="primary" hollow loading>
          Saving
        </Button>
        <Button color="primary" disabled>
          Disabled
        </Button>
        <Button color="primary" raised>
          Raised
        </Button>
        <Button lightWeight>Light</Button>
      </Cluster>
    </Example>
    <Example title="Icons">
      <Cluster style={wrap}>
        <Button icon="print">Print</Button>
        <Button icon="chevronDown" iconRight>
          More
        </Button>
        <Button icon="settings" title="Settings" />
      </Cluster>
    </Example>
    <Example title="As wide as its place">
      <Button color="primary" display="block">
        Sign in
      </Button>
    </Example>
    <Example title="Lists" note="Filter, sort and clear.">
      <Cluster style={wrap}>
        <FilterButton />
        <FilterButton filterCount={1} />
        <FilterButton filterCount={3} />
        <SortButton />
        <SortButton sortIsActive />
        <ClearAllButton />
      </Cluster>
    </Example>
    <Example title="Several records at once">
      <BulkExample />
    </Example>
    <Example title="Overflow menu">
      <MenuExample />
    </Example>
    <Example title="Split button">
      <SplitExample />
    </Example>
    <Example title="One of a few">
      <GroupedExample />
    </Example>
    <Example title="Side by side" note="LeftButton brings its own distance to the next.">
      <LeftButton>Cancel</LeftButton>
      <Button color="primary">Save</Button>
    </Example>
  </>
);
