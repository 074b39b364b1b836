import { useFieldCrops } from "@/collection/graphql/fieldCrops";
import { StorageRecords } from "@/components/load";
import { LoadingWrapper, RestrictedAccessWithHeader } from "@/components/ro-ru/feedback";
import { Header } from "@/components/ro-ru/header";
import { Container } from "@/components/ro-ru/page";
import { useFeatureAndPermissionAccess } from "@/hooks";
import { Loads } from "./Loads";

/** Every load of grain that the farm has logged, for those who may see them. */
export const LoadsPage = () => {
  const { getCropByInventoryNode, loading } = useFieldCrops();
  const { loadingAccess, showContent, showRestricted } = useFeatureAndPermissionAccess({
    featureName: "legacy_storage_and_loads",
    permissionName: "scale_tickets",
  });
  if (showRestricted) return <RestrictedAccessWithHeader title="Loads" />;
  return (
    <Container>
      <Header title="Loads" />
      {loadingAccess && <LoadingWrapper />}
      {showContent && (
        <StorageRecords isLoading={loading}>
          <Loads getCropByInventoryNode={getCropByInventoryNode} />
        </StorageRecords>
      )}
    </Container>
  );
};
