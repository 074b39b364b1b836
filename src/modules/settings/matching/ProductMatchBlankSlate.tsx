/*
 * Stands in for the grid when there are no matches.
 */
import { BlankSlate } from "@/components/ro-ru/display";

export const ProductMatchBlankSlate = () => (
  <BlankSlate title="No unresolved product matches">
    You currently have no product matches to resolve.
  </BlankSlate>
);
