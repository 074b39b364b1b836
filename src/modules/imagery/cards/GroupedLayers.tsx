import { upperFirst } from "lodash-es";
import type { ComponentProps } from "react";
import { Pane } from "@/components/ro-ru/page";
import { formatCount } from "@/lib/format";
import { ImageryList } from "./ImageryList";

interface GroupedLayersProps extends ComponentProps<typeof ImageryList> {
  /** The name of a field group. */
  group: string;
}

/** The pictures of a field group, under its name. */
export const GroupedLayers = ({ group, layers, type }: GroupedLayersProps) => (
  <Pane collapsible subtitle={formatCount(layers.length, "field")} title={upperFirst(group)}>
    <ImageryList layers={layers} type={type} />
  </Pane>
);
