/*
 * Lists the facts of one machine under a heading and picture, with an edit button for those who
 * may write. The facts are chosen by whether the machine has an `implementType` key, which lets
 * TypeScript narrow it to the implement or the tractor fragment. `usePermissions` stands first in
 * its condition, so the hook runs at every render whatever it answers.
 */
import type {
  ImplementDetailFragment,
  TractorDetailFragment,
} from "@/collection/graphql/generated";
import { SectionHeader } from "@/components/activity/styles";
import type { Machine } from "@/components/equipment";
import { Button } from "@/components/ro-ru/button";
import { Definition, DefinitionList } from "@/components/ro-ru/display";
import { Stack } from "@/components/ro-ru/page";
import { usePermissions } from "@/hooks";
import { EquipmentImage } from "./pictures/EquipmentImage";

interface EquipmentDetailSummaryProps {
  equipment: Machine;
  /**
   * Only reports the click; the form itself belongs to the parent.
   */
  onEdit: () => void;
  /**
   * Has to agree with `equipment`: this picks the heading, the picture and the button's text,
   * while the facts go by the machine's own keys.
   */
  type: "implement" | "tractor";
}

/**
 * Units appear only next to a value, so a null horsepower leaves the definition blank instead of
 * showing a lone "hp". Ownership has three cases: null stays blank, true reads "Rented" and false
 * reads "Owned".
 */
const TractorFacts = ({ tractor }: { tractor: TractorDetailFragment }) => (
  <DefinitionList>
    <Definition term="Year">{tractor.year}</Definition>
    <Definition term="Make">{tractor.make}</Definition>
    <Definition term="Model">{tractor.model}</Definition>
    <Definition term="Horsepower">
      {tractor.horsepower && (
        <>
          {tractor.horsepower} <abbr title="horsepower">hp</abbr>
        </>
      )}
    </Definition>
    <Definition term="Fuel capacity">
      {tractor.fuelCapacity && (
        <>
          {tractor.fuelCapacity} <abbr title="gallons">gal</abbr>
        </>
      )}
    </Definition>
    <Definition term="Ownership">
      {tractor.isRented !== null && (tractor.isRented ? "Rented" : "Owned")}
    </Definition>
    <Definition term="Notes">{tractor.notes}</Definition>
  </DefinitionList>
);

/**
 * Ownership has two cases here, with no blank one as for tractors.
 */
const ImplementFacts = ({ implement }: { implement: ImplementDetailFragment }) => (
  <DefinitionList>
    <Definition term="Manufacture Year">{implement.manufactureYear}</Definition>
    <Definition term="Ownership">{implement.isRented ? "Rented" : "Owned"}</Definition>
    <Definition term="Notes">{implement.notes}</Definition>
  </DefinitionList>
);

/** What is known of a machine, beside its maintenance. */
export const EquipmentDetailSummary = ({
  equipment,
  onEdit,
  type,
}: EquipmentDetailSummaryProps) => (
  <Stack>
    <SectionHeader
      borderless
      label={type === "tractor" ? "Tractor details" : "Implement details"}
    />
    <EquipmentImage icon={equipment.icon} name={equipment.name} type={type} />
    {"implementType" in equipment ? (
      <ImplementFacts implement={equipment} />
    ) : (
      <TractorFacts tractor={equipment} />
    )}
    {usePermissions().canWrite("equipment") && <Button onClick={onEdit}>{`Edit ${type}`}</Button>}
  </Stack>
);
