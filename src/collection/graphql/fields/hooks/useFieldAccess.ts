import { useEffect } from "react";
import { addressOf } from "@/lib/addressOf";
import { History } from "@/lib/history";
import { confirm } from "@/ui/dialogs";
import { useFieldData } from "./useFieldData";

/** Takes the place of the page that can't be shown: "Back" would lead to it again. */
const open = (url: string) => History.navigate(url, { replace: true, trigger: true });

let isOffered = false;

/** Asks only once, however many parts of the page look at the field. */
const offerBoundaries = (fieldId: number) => {
  if (isOffered) return;
  isOffered = true;
  const { fragment } = History;
  confirm({
    title: "Sorry!",
    message:
      "We don't have any boundaries for this field. Click 'Add Boundaries' to be taken to the map where you can add them.",
    confirm: "Add Boundaries",
    warning: false,
  })
    .finally(() => {
      isOffered = false;
    })
    .then(
      () => open(addressOf.fieldEditor(fieldId)),
      // Who has gone elsewhere meanwhile stays there.
      () => History.fragment === fragment && open("fields"),
    );
};

/**
 * Guards a page that shows one field: leaves it for an unknown one, and asks for a missing boundary.
 * When the farm's fields can't be read, nobody knows: the page stays and says so.
 */
export const useFieldAccess = (fieldId?: number, url = "fields") => {
  const { fields, loading } = useFieldData();
  const field = fields?.find(({ id }) => id === fieldId);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the address counts only when the field does
  useEffect(() => {
    if (!fieldId || !fields) return;
    if (!field) open(url);
    else if (!field.geometry) offerBoundaries(fieldId);
  }, [field, fieldId, fields]);

  return { field, isUnread: !fields && !loading, loading };
};
