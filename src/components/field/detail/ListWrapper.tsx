import type { ReactNode } from "react";
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useBoolean } from "@/hooks/useBoolean";

interface ListWrapperProps<Item> {
  list: readonly Item[];
  /** How many items stand there before the others are asked for. */
  limit?: number;
  /** Without a label there is no action below the list. */
  buttonLabel?: string;
  buttonAction?: () => void;
  /** The other items can't be asked for. */
  hideMoreAction?: boolean;
  children: (items: { displayed: readonly Item[] }) => ReactNode;
}

const { footer } = kitStyleSheet.create({
  footer: {
    display: "flex",
    flexDirection: "row-reverse",
    justifyContent: "space-between",
    ":not(:empty)": { marginTop: Spacing.regular },
  },
});

/** Shows the first items of a list, and the others on request. */
export const ListWrapper = <Item,>({
  list,
  limit = 3,
  buttonLabel,
  buttonAction,
  hideMoreAction = false,
  children,
}: ListWrapperProps<Item>) => {
  const [isUnfolded, { toggle }] = useBoolean();
  const displayed = isUnfolded ? list : list.slice(0, limit);
  const remainder = list.length - limit;
  return (
    <>
      {children({ displayed })}
      <div className={kitStyleSheet.css(footer)}>
        {buttonLabel && displayed.length > 0 && (
          <Button color="primary" lightWeight link onClick={buttonAction}>
            {buttonLabel}
          </Button>
        )}
        {remainder > 0 && !hideMoreAction && (
          // The left end is its place, with an action at the right or without.
          <Button color="primary" lightWeight link onClick={toggle} style={{ marginRight: "auto" }}>
            {isUnfolded ? "Hide" : "Show"} {remainder} more...
          </Button>
        )}
      </div>
    </>
  );
};
