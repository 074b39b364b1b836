/*
 * Lays out machines of one kind as picture tiles that link to their pages. An empty list gives a
 * message instead, with a button to add the first machine for those who may write. `onAdd` is used
 * only in that empty case.
 */
import { Button } from "@/components/ro-ru/button";
import { BlankSlate } from "@/components/ro-ru/display";
import { Link } from "@/components/ro-ru/link";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { usePermissions } from "@/hooks";
import { addressOf } from "@/lib/addressOf";
import type { MachineKind } from "./pictures/constants";
import { EquipmentImage } from "./pictures/EquipmentImage";

interface EquipmentListingProps {
  /**
   * Drawn in the order given, so sorting is up to the caller.
   */
  listItems: readonly { id: number; name: string; icon: string | null }[];
  onAdd: () => void;
  type: MachineKind;
  /** The width of a tile, in pixels. */
  size?: number;
}

const styles = kitStyleSheet.create({
  list: { display: "flex", flexWrap: "wrap", gap: "1rem", padding: "0 1rem 1rem 0" },
  name: { margin: "0.5rem 0 0", overflowWrap: "anywhere" },
});

/** The machines of one kind, or how to add the first. */
export const EquipmentListing = ({ listItems, onAdd, size = 150, type }: EquipmentListingProps) => {
  // Read before the early return below, since hooks must run in the same order at every render.
  const { canWrite } = usePermissions();
  const { css } = kitStyleSheet;
  if (!listItems.length) {
    // Gives "Add an implement" but "Add a tractor".
    const article = type === "implement" ? "an" : "a";
    return (
      <BlankSlate icon="equipment" title={`No ${type}s have been added.`}>
        {canWrite("equipment") && <Button onClick={onAdd}>{`Add ${article} ${type}`}</Button>}
      </BlankSlate>
    );
  }
  return (
    <div className={css(styles.list)}>
      {listItems.map(({ icon, id, name }) => (
        <Link key={id} href={addressOf.machine(type, id)} style={{ width: size }}>
          <EquipmentImage icon={icon} name={name} size={size} type={type} />
          <h3 className={css(styles.name)}>{name}</h3>
        </Link>
      ))}
    </div>
  );
};
