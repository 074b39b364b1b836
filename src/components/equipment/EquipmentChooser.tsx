/*
 * Offers implements and tractors in one list sorted by name, to choose one or several. The
 * machines are read from the cache first and merged into the options. The parent holds the choice,
 * which comes in as `value` and goes out through `onChange`.
 */
import { type FocusEvent, useContext, useMemo } from "react";
import { getAllEquipment } from "@/collection/graphql/equipment";
import type {
  ImplementDetailFragment,
  TractorDetailFragment,
} from "@/collection/graphql/generated";
import { useReading } from "@/collection/graphql/useReading";
import { chooserStyles, getRetryProps } from "@/components/chooser";
import { modalContext } from "@/components/ro-ru/modal";
import { Chooser } from "@/components/ro-ru/picker";
import { isNative } from "@/mobile";
import { sortByName } from "./sortByName";

export type Machine = ImplementDetailFragment | TractorDetailFragment;
/** What a record keeps of its machine. */
export type MachineReference = Pick<Machine, "id" | "name"> & {
  /**
   * Part of what identifies an option. A reference with id 7 but no type name gives "undefined 7",
   * which can't match an option that has one.
   */
  __typename?: Machine["__typename"];
};

/**
 * `multiple` decides whether `value` and `onChange` deal in one machine or a list. Destructuring
 * loses that tie for TypeScript, so the component casts what was chosen and relies on `isMulti`
 * for its shape.
 */
type EquipmentChooserProps =
  | { multiple?: false; value?: MachineReference | null; onChange: (machine: Machine) => void }
  | {
      multiple: true;
      value?: readonly MachineReference[];
      onChange: (machines: readonly Machine[]) => void;
    };

/** Chooses among the farm's implements and tractors. It stands in a modal. */
export const EquipmentChooser = ({ multiple = false, onChange, value }: EquipmentChooserProps) => {
  const { container } = useContext(modalContext);
  const { data, isLoading, ...reading } = useReading(getAllEquipment, {
    fetchPolicy: "cache-first",
  });
  // Spreading both lists makes a new array, so sorting can't reorder the cached ones. Until there
  // is data it is empty.
  const machines = useMemo<Machine[]>(
    () => sortByName([...(data?.allImplements ?? []), ...(data?.allTractors ?? [])]),
    [data],
  );

  // In the native app, focus sets the modal's scroll offset to the target's distance from the top
  // of the viewport, such as 300 for one 300 pixels down. Without a container nothing moves.
  const keepInSight = ({ target }: FocusEvent) => {
    if (isNative() && container) container.scrollTop = target.getBoundingClientRect().top;
  };

  return (
    <Chooser<MachineReference, boolean>
      {...getRetryProps(reading)}
      getOptionLabel={({ name }) => name}
      // A tractor and an implement may share an id.
      getOptionValue={({ __typename, id }) => `${__typename} ${id}`}
      isLoading={isLoading}
      isMulti={multiple}
      isSearchable={!isNative()}
      onChange={(chosen) => onChange(chosen as never)}
      onFocus={keepInSight}
      options={machines}
      placeholder=""
      styles={chooserStyles}
      value={value}
    />
  );
};
