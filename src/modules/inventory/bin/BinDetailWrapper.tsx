import { useEffect } from "react";
import { BinsCollection } from "@/collection/bins";
import { useCommodities } from "@/collection/graphql/commodities";
import { useFieldCrops } from "@/collection/graphql/fieldCrops";
import { AccessGate } from "@/components/access";
import { StorageRecords } from "@/components/load";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { Container } from "@/components/ro-ru/page";
import { useEnterpriseFeature } from "@/hooks";
import { History } from "@/lib/history";
import { BinDetailView } from "./BinDetailView";

const feature = "legacy_storage_and_loads";

/** Leads back from the address of a bin that doesn't exist, as after it was deleted. */
const MissingBin = () => {
  useEffect(() => History.back(), []);
  return null;
};

const Bin = ({ binId }: { binId: number }) => {
  const { getCommodityById, loading } = useCommodities();
  const { getCropByInventoryNode, loading: isLoadingCrops } = useFieldCrops();
  const bin = BinsCollection.get(binId);
  if (loading || isLoadingCrops) return <LoadingWrapper />;
  if (!bin) return BinsCollection.isUnread ? null : <MissingBin />;
  return (
    <BinDetailView
      bin={bin}
      getCommodityById={getCommodityById}
      getCropByInventoryNode={getCropByInventoryNode}
    />
  );
};

/** One bin, for those who may see the farm's storage. */
export const BinDetailWrapper = ({ binId }: { binId: number }) => {
  const hasFeature = useEnterpriseFeature(feature);
  useEffect(() => {
    if (hasFeature === false) History.navigate("fields", { replace: true, trigger: true });
  }, [hasFeature]);
  return (
    <Container>
      <AccessGate featureName={feature} permissionName="storage">
        <StorageRecords>
          <Bin binId={binId} />
        </StorageRecords>
      </AccessGate>
    </Container>
  );
};
