import { orderBy } from "lodash-es";
import { getFieldCropsWithYield } from "@/collection/graphql/fieldCrops";
import { useYieldLayers } from "@/collection/graphql/fieldLayers";
import { useReading } from "@/collection/graphql/useReading";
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
  const { data, hasFailed, isLoading, readAgain } = useReading(getFieldCropsWithYield, {
    // A crop that the server can't reckon with leaves the others whole.
    errorPolicy: "all",
    keepsFormer: false,
    variables: { fields: [fieldId], ...(year && { years: [year, year - 1] }) },
  });
  const maps = useYieldLayers({ fieldId });

  const known = data?.fieldCrops ?? [];
  const ofYear = known.filter(({ cropYear }) => cropYear === year);
  const crops = orderBy(
    ofYear.length ? ofYear : known,
    ["cropYear", ({ commodity }) => commodity.name],
    ["desc", "asc"],
  );

  const renderCrops = () => {
    if (!crops.length) {
      if (isLoading) return <LoadingWrapper />;
      if (hasFailed) return <FailedDetail onRetry={readAgain} subject="The yields" />;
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
              crop={crop}
              fieldId={fieldId}
              layer={maps.yieldLayers.find((layer) => layer.crop?.id === crop.id)}
              maps={maps}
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
