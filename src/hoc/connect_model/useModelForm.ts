import { omit, pick, pickBy } from "lodash-es";
import { useRef, useState } from "react";
import { useWarning } from "@/hooks/useWarning";
import { describeFailure } from "@/lib/saving";
import type { Collection, Model } from "@/model/base";
import { readRefusals } from "./readRefusals";

export interface ModelForm<Record extends Model> {
  /** The collection's own record, or a new one. The form leaves it alone. */
  model: Record;
  /** What the form shows. */
  data: Record["attributes"];
  /** Messages by attribute; none while all is well. */
  error: { [attribute: string]: string | true };
  /** What happened last. */
  status: { changed?: true; saving?: true };
  onChange: (changes?: Record["attributes"]) => void;
  /** Gives the stored record, or nothing when it could not be saved. */
  onSave: () => Promise<Record | undefined>;
  /** The user closes the form: what it has sent shall not be stored any more. */
  giveUp: () => void;
  /** Starts a new record. */
  onReset: () => void;
  onDelete: () => Promise<void>;
}

const nothingYet = { dataNeedsToChange: true } as const;

/** Edits one record of an older collection, which changes only when the server has agreed. */
export const useModelForm = <Record extends Model>(
  collection: Collection<Record>,
  id?: number | string | null,
  startingData?: Record["attributes"],
): ModelForm<Record> => {
  /** The draft holds what was last judged as a whole. */
  const bind = (model: Record) => ({
    draft: new collection.model(model.attributes),
    model,
    saving: collection.openSaving(model),
  });
  const [{ draft, model, saving }, setBound] = useState(() =>
    bind((id && collection.get(id)) || new collection.model()),
  );
  const [data, setData] = useState<Record["attributes"]>({ ...model.attributes, ...startingData });
  const [error, setError] = useState<ModelForm<Record>["error"]>(id ? nothingYet : {});
  const [status, setStatus] = useState<ModelForm<Record>["status"]>({});
  const isSaving = useRef(false);
  const { takeBack, warn } = useWarning();

  const onChange = (changes: Record["attributes"] = {}) => {
    const isSettled = ["dataNeedsToChange", ...Object.keys(pickBy(changes))];
    // A rule may look at several attributes: one that changes can put the others right.
    const formerFaults = omit(draft.preValidate(data), Object.keys(changes));
    const faults = Object.keys(draft.preValidate({ ...data, ...changes }));
    const isRighted = Object.keys(omit(formerFaults, faults));
    setError((errors) => ({
      ...omit(errors, isSettled, isRighted),
      ...pick(draft.preValidate(changes), faults),
    }));
    setData((current) => ({ ...current, ...changes }));
    setStatus({ changed: true });
  };

  const onSave = async () => {
    draft.set(data);
    const errors = draft.validate();
    setError(errors ?? {});
    if (errors || isSaving.current) return undefined;

    isSaving.current = true;
    setStatus({ saving: true });
    takeBack();
    try {
      const stored = await saving.save(data);
      setData((current) => ({ ...current, ...stored.attributes }));
      return stored;
    } catch (failure) {
      setStatus({});
      const refusals = readRefusals(failure);
      setError(refusals);
      const refused = Object.keys(refusals);
      const isShown = refused.length > 0 && refused.every((name) => name in data);
      const { isGivenUp, isMarked } = Object(failure);
      if (isShown || isMarked || isGivenUp) return undefined;
      warn(describeFailure(failure, "Save failed. There was a server error."));
      return undefined;
    } finally {
      isSaving.current = false;
    }
  };

  const onReset = () => {
    setBound(bind(new collection.model()));
    setData({});
    setError({});
    setStatus({});
  };

  const onDelete = async () => {
    await collection.discard(model);
    setStatus({ saving: true });
  };

  return { model, data, error, giveUp: saving.giveUp, status, onChange, onSave, onReset, onDelete };
};
