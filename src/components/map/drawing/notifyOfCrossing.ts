/*
 * One shared wording for outlines refused while drawing or editing.
 */
import { notify } from "@/lib/channel";

export const notifyOfCrossing = () =>
  notify("Self-intersecting shapes are invalid. Please try again.");
