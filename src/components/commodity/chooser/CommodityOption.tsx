import type { OptionProps } from "react-select";
import { Button } from "@/components/ro-ru/button";
import { components } from "@/components/ro-ru/picker";
import { type Entry, isAddEntry } from "./entries";

/** A commodity, or the button that adds one. The entry around the button takes its clicks. */
export const CommodityOption = (props: OptionProps<Entry, false>) => {
  if (!isAddEntry(props.data)) return <components.Option {...props} />;
  return (
    <components.Option {...props}>
      <Button color="primary" link size="lg" tabIndex={-1}>
        {props.data.name}
      </Button>
    </components.Option>
  );
};
