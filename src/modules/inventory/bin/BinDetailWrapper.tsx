/*
 * Guards the page of one bin and gathers what it needs. Control passes from the feature check
 * through the access gate and the storage records to the lookup of the bin, and ends in the detail
 * view or, if there is no such bin, in a step back through the history.
 */
import { useEffect } from "react";
import { BinsCollection } from "@/collection/bins";
import { useCommodities } from "@/collection/graphql/commodities";
import { useFieldCrops } from "@/collection/graphql/fieldCrops";
import { AccessGate } from "@/components/access";
import { StorageRecords } from "@/components/load";
import { Redirect } from "@/components/ro-ru/feedback";
import { Container } from "@/components/ro-ru/page";
import { useEnterpriseFeature } from "@/hooks";
import { History } from "@/lib/history";
import { BinDetailView, type BinDetailViewProps } from "./BinDetailView";

const feature = "legacy_storage_and_loads";

/** Leads back from the address of a bin that doesn't exist, as after it was deleted. */
const MissingBin = () => {
  // Navigating is a side effect and must wait until after drawing; the empty list makes it run
  // once per mount.
  useEffect(() => History.back(), []);
  return null;
};

type FoundBinProps = Omit<BinDetailViewProps, "bin"> & { binId: number };

const FoundBin = ({ binId, ...lookups }: FoundBinProps) => {
  // The lookup sits in a component of its own so that it runs only when StorageRecords draws its
  // children. Done in BinDetailWrapper, it would run before that, and a bin not yet read would
  // count as missing.
  const bin = BinsCollection.get(binId);
  return bin ? <BinDetailView {...lookups} bin={bin} /> : <MissingBin />;
};

/** One bin, for those who may see the farm's storage. */
export const BinDetailWrapper = ({ binId }: { binId: number }) => {
  const commodities = useCommodities();
  const crops = useFieldCrops();
  // Compared with false on purpose: any other answer, such as undefined, goes on to the gate and
  // doesn't redirect. The hooks stand above the early return because React needs them called in
  // the same order each time.
  const hasFeature = useEnterpriseFeature(feature);
  if (hasFeature === false) return <Redirect to="fields" />;
  return (
    <Container>
      <AccessGate featureName={feature} permissionName="storage">
        <StorageRecords needs={[commodities, crops]}>
          <FoundBin
            binId={binId}
            getCommodityById={commodities.getCommodityById}
            getCropByInventoryNode={crops.getCropByInventoryNode}
          />
        </StorageRecords>
      </AccessGate>
    </Container>
  );
};
