/*
 * Lays out the storage page, with its title outside the access gate and the bins inside it. The
 * commodities are read once and used twice: StorageRecords gets them as something it needs, and
 * the view gets their lookup to find the crop in each bin.
 */
import { useCommodities } from "@/collection/graphql/commodities";
import { AccessGate } from "@/components/access";
import { StorageRecords } from "@/components/load";
import { Header } from "@/components/ro-ru/header";
import { Container } from "@/components/ro-ru/page";
import { StorageIndexView } from "./StorageIndexView";

/** The farm's storage, for those who may see it. */
export const InventoryWrapper = () => {
  const commodities = useCommodities();
  return (
    <Container>
      <Header title="Storage" />
      <AccessGate featureName="legacy_storage_and_loads" permissionName="storage">
        <StorageRecords needs={[commodities]}>
          <StorageIndexView getCommodityById={commodities.getCommodityById} />
        </StorageRecords>
      </AccessGate>
    </Container>
  );
};
