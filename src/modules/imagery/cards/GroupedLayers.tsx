import { upperFirst } from "lodash-es";
import type { ComponentProps } from "react";
import { Pane } from "@/components/ro-ru/page";
import { ImageryList } from "./ImageryList";

interface GroupedLayersProps extends ComponentProps<typeof ImageryList> {
  /** The name of a field group. */
  group: string;
}

/** The pictures of a field group, under its name. */
export const GroupedLayers = ({ group, layers, type }: GroupedLayersProps) => (
  <Pane
    collapsible
    subtitle={layers.length > 1 ? `${layers.length} fields` : "1 field"}
    title={upperFirst(group)}
  >
    <ImageryList layers={layers} type={type} />
  </Pane>
);
