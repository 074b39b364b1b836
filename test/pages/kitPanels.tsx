/** Everything of the kit that opens beside its trigger, for tests with real clicks. */
import "@/components/ro-ru/styles/global.css";
import "@/lib/scripts/registerScriptLoading";
import { type MouseEvent, useState } from "react";
import { createRoot } from "react-dom/client";
import { Button, DropdownButton, PopoverButton } from "@/components/ro-ru/button";
import { DropDown, DropdownMenu } from "@/components/ro-ru/dropdown";
import { Popover, Tooltip } from "@/components/ro-ru/popover";
import { confirm } from "@/ui/dialogs";

/**
 * The button is gone as soon as its own click is handled. A panel that tells inside from outside
 * by looking for the click's target among its elements may no longer find it there.
 */
const VanishingButton = () => {
  const [isShown, setShown] = useState(true);
  return isShown && <Button onClick={() => setShown(false)}>Vanish</Button>;
};

/**
 * Values run from "1" to "40" as strings, so the menu's `value="1"` means the first option. Forty
 * are enough to make a long list.
 */
const manyOptions = Array.from({ length: 40 }, (_, index) => ({
  label: `Crop ${index + 1}`,
  value: String(index + 1),
}));

/** Fills the page behind all else, and counts the clicks that reach it. */
const Beneath = () => {
  const [count, setCount] = useState(0);
  return (
    <button
      type="button"
      aria-label="Beneath"
      onClick={() => setCount(count + 1)}
      style={{ inset: 0, position: "fixed", zIndex: -1 }}
    >
      {count}
    </button>
  );
};

/**
 * Stopping a React event stops the native one at React's root as well, so a listener for bubbling
 * clicks on the document never hears of it.
 */
const keepClick = { onClick: (event: MouseEvent) => event.stopPropagation() };

const Page = () => {
  const [events, setEvents] = useState<string[]>([]);
  // Appending to the earlier state keeps events that arrive together or from a handler of an older
  // render, such as the one waiting for `confirm`.
  const log = (event: string) => setEvents((earlier) => [...earlier, event]);
  const options = [
    { label: "Edit", onSelect: () => log("edit") },
    { label: "Delete", onSelect: () => log("delete") },
  ];

  // `isolation` gives `main` a stacking context of its own. Without it the `zIndex` of -1 could
  // put `Beneath` behind the backgrounds of outer elements, where clicks wouldn't reach it. The 40
  // pixel box with hidden overflow would cut off a panel drawn inside it, and the fixed box at the
  // lower edge leaves no room below its trigger.
  return (
    <main style={{ display: "flex", flexWrap: "wrap", gap: 24, isolation: "isolate", padding: 24 }}>
      <output aria-label="Events">{events.join(" ")}</output>
      <Beneath />
      <div style={{ height: 40, overflow: "hidden" }}>
        <Popover content="Plain panel" onClose={() => log("closed")}>
          <Button>Plain</Button>
        </Popover>
      </div>
      {/* As in a row that must not take the click for its own. */}
      <div {...keepClick}>
        <Popover persist content={<VanishingButton />}>
          Lasting
        </Popover>
      </div>
      <PopoverButton options={options} />
      <DropdownButton
        buttonText="Log activity"
        options={[{ text: "Assign work" }]}
        onSelect={({ text }) => log(text)}
      />
      <DropDown height={200} target="Alerts">
        <p>Plain text</p>
        <a href="#followed">
          <b>Part of a link</b>
        </a>
      </DropDown>
      <DropdownMenu options={manyOptions} value="1" onChange={log} />
      <Button onClick={() => confirm({}).then(() => log("OK"))}>Question</Button>
      <Tooltip message="A hint" placement="bottom">
        Hover here
      </Tooltip>
      <div style={{ position: "fixed", bottom: 8, left: 200 }}>
        <Popover content="Panel without room below">
          <Button>Low</Button>
        </Popover>
      </div>
    </main>
  );
};

const layout = document.getElementById("layout");
if (layout) createRoot(layout).render(<Page />);
