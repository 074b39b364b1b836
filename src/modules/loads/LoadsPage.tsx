/*
 * Wraps the list of loads in its access check, its header and its loading steps. Commodities and
 * field crops are passed on as what the storage records need, while the list itself gets only the
 * lookup of a crop by inventory node.
 */
import { useCommodities } from "@/collection/graphql/commodities";
import { useFieldCrops } from "@/collection/graphql/fieldCrops";
import { AccessGate } from "@/components/access";
import { StorageRecords } from "@/components/load";
import { Header } from "@/components/ro-ru/header";
import { SecondStep } from "@/components/ro-ru/loading";
import { Container } from "@/components/ro-ru/page";
import { Loads } from "./Loads";

/** Every load of grain that the farm has logged, for those who may see them. */
export const LoadsPage = () => {
  // Both hooks run whatever the access check decides, since they are called outside of it.
  const commodities = useCommodities();
  const crops = useFieldCrops();
  return (
    <AccessGate featureName="legacy_storage_and_loads" permissionName="scale_tickets" title="Loads">
      <Container>
        <Header title="Loads" />
        <StorageRecords needs={[commodities, crops]}>
          <SecondStep>
            <Loads getCropByInventoryNode={crops.getCropByInventoryNode} />
          </SecondStep>
        </StorageRecords>
      </Container>
    </AccessGate>
  );
};
