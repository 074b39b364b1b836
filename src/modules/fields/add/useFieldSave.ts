import { pick } from "lodash-es";
import { useEffect, useRef, useState } from "react";
import { fieldRequests } from "@/collection/graphql/fields";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import type { FieldDraft } from "@/components/map/boundary";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { useWarning } from "@/hooks/useWarning";
import { isUnanswered } from "@/lib/ajax";
import { openSaving } from "@/lib/saving";
import { useNewField } from "./useNewField";

interface FieldSaveOptions {
  /** The field as it was found; a new one has no id. */
  stored: FieldDraft;
  onAdded: (field: BasicFieldFragment) => void;
  onUpdated: () => void;
}

const toValues = (draft: FieldDraft) => ({
  ...pick(draft, ["acreage", "geometry", "geometricCircumference"]),
  name: draft.name?.trim() ?? "",
});

const isStored = (draft: FieldDraft): draft is FieldDraft & { id: number } =>
  draft.id !== undefined;

/** Saves a draft. After a failure it can be saved again. */
export const useFieldSave = ({ onAdded, onUpdated, stored }: FieldSaveOptions) => {
  const [saving] = useState(() =>
    openSaving({
      record: isStored(stored) ? stored : undefined,
      requests: fieldRequests,
      toValues: (field: FieldDraft = {}) => toValues(field),
    }),
  );
  const { takeBack, warn } = useWarning();
  const newField = useNewField();
  const [cropYear] = useCurrentCropYear();
  const [status, setStatus] = useState<"saving" | "unanswered">();
  /** The draft whose outcome moves the page. There is none once the user has given it up or left. */
  const awaited = useRef<FieldDraft>(undefined);
  useEffect(
    () => () => {
      awaited.current = undefined;
    },
    [],
  );

  const send = async (draft: FieldDraft) => {
    const { id, commodityId } = draft;
    const values = toValues(draft);
    if (id !== undefined) {
      await saving.save(values, (input) => input);
      return onUpdated;
    }
    const crop = commodityId ? { commodityId, cropYear } : undefined;
    const field = await newField.store(values, crop);
    return () => onAdded(field);
  };

  const save = async (draft: FieldDraft) => {
    awaited.current = draft;
    takeBack();
    setStatus("saving");
    const goOn = await send(draft).catch((error) => {
      const { cause, notice } = Object(error);
      // The data client tells of most failures.
      if (notice) warn(notice);
      return () => setStatus(isUnanswered(cause) ? "unanswered" : undefined);
    });
    if (awaited.current === draft) goOn();
  };

  const forget = () => {
    awaited.current = undefined;
    setStatus(undefined);
    newField.forget();
  };

  return {
    save,
    forget,
    /** The user discards the draft: no try that hangs on a bad line shall be stored any more. */
    giveUp: () => {
      awaited.current = undefined;
      saving.giveUp();
      newField.giveUp();
    },
    /** Stays true after a success, until the page shows something else. */
    isSaving: status === "saving",
    /** Whether the farm may hold the draft although the save has failed. */
    isUncertain: status === "unanswered",
    storedId: newField.storedId,
  };
};
