import { useQuery } from "@apollo/client/react";
import { orderBy } from "lodash-es";
import { marketingClient } from "@/collection/graphql/clients";
import { getFieldCropsWithYield } from "@/collection/graphql/fieldCrops";
import { useYieldLayers } from "@/collection/graphql/fieldLayers";
import { useCropDialog } from "@/components/crop";
import { BlankDetail, FailedDetail, ListWrapper } from "@/components/field/detail";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { CropYield } from "./CropYield";

interface YieldProps {
  fieldId: number;
  /** Without a year, the crops of all years are listed. */
  year?: number;
}

/** What the crops of a field have yielded. Before the year's first crop, those of the year before. */
export const Yield = ({ fieldId, year }: YieldProps) => {
  const [{ createCrop }, cropDialog] = useCropDialog();
  const { data, error, loading, previousData } = useQuery(getFieldCropsWithYield, {
    client: marketingClient,
    // A crop that the server can't reckon with leaves the others whole.
    errorPolicy: "all",
    variables: { fields: [fieldId], ...(year && { years: [year, year - 1] }) },
  });
  const { loading: areMapsLoading, yieldLayers } = useYieldLayers({ fieldId });

  const known = (data ?? previousData)?.fieldCrops ?? [];
  const ofYear = known.filter(({ cropYear }) => cropYear === year);
  const crops = orderBy(
    ofYear.length ? ofYear : known,
    ["cropYear", ({ commodity }) => commodity.name],
    ["desc", "asc"],
  );

  const renderCrops = () => {
    if (!crops.length) {
      if (loading) return <LoadingWrapper />;
      if (error) return <FailedDetail query={getFieldCropsWithYield} subject="The yields" />;
      return (
        <BlankDetail onClick={() => createCrop(fieldId)}>
          <span>Add a crop to record yield</span>
        </BlankDetail>
      );
    }
    return (
      <ListWrapper limit={year ? 3 : Number.POSITIVE_INFINITY} list={crops}>
        {({ displayed }) =>
          displayed.map((crop) => (
            <CropYield
              key={crop.id}
              areMapsLoading={areMapsLoading}
              crop={crop}
              fieldId={fieldId}
              layer={yieldLayers.find((layer) => layer.crop?.id === crop.id)}
            />
          ))
        }
      </ListWrapper>
    );
  };
  // The form stays open while the crops are read again.
  return (
    <>
      {renderCrops()}
      {cropDialog}
    </>
  );
};
