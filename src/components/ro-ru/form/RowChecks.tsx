import { get } from "lodash-es";
import { useEffect } from "react";
import { useFormContext } from "react-hook-form";

/** The paths of all leaves, as "terms.0.amount". */
const listPaths = (tree: object, isLeaf: (value: unknown) => boolean, above = ""): string[] =>
  Object.entries(tree).flatMap(([name, value]) => {
    if (isLeaf(value)) return above + name;
    return Object(value) === value ? listPaths(value, isLeaf, `${above}${name}.`) : [];
  });

const isTouched = (value: unknown) => value === true;
const isMessage = (value: unknown) => typeof Object(value).message === "string";
/** What the server has refused, no rule of the form can judge. */
const isFromServer = (value: unknown) => isMessage(value) && !Object(value).type;

/**
 * Keeps the rows' messages true: whether one row is right may depend on another. Rows that nobody has
 * been to are left alone.
 */
export const RowChecks = () => {
  const { subscribe, trigger } = useFormContext();
  useEffect(
    () =>
      subscribe({
        formState: { values: true },
        callback: ({ errors = {}, name: changed, touchedFields = {} }) => {
          const checked = [
            ...listPaths(touchedFields, isTouched),
            ...listPaths(errors, isMessage),
          ].filter((name) => name !== changed && !isFromServer(get(errors, name)));
          if (changed && checked.length) trigger(checked);
        },
      }),
    [subscribe, trigger],
  );
  return null;
};
