import type { Map as LeafletMap, PM } from "leaflet";

/** Shows the toolbar with these tools. */
export const showTools = (map: LeafletMap, tools: PM.ToolbarOptions): void => {
  map.pm.addControls(tools);
  // The titles stand around the buttons, which have no name by themselves.
  for (const tool of map.getContainer().querySelectorAll<HTMLElement>(".button-container[title]")) {
    tool.querySelector("a")?.setAttribute("aria-label", tool.title);
  }
};
