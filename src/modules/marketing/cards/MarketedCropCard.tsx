/*
 * Draws one entry of the crop list and decides how much must be fetched for it. An entry without
 * an id is drawn at once from the list's data, while one with an id waits until it has been in
 * view and then reads its plan and its contracts. Until the plan is there, a bare frame shows the
 * state of that reading.
 */
import { CASH_CONTRACTS_SUMMARY } from "@/collection/graphql/contracts";
import { GET_MARKETED_CROP } from "@/collection/graphql/marketing";
import { useReading } from "@/collection/graphql/useReading";
import { ReadingView } from "@/components/ro-ru/feedback";
import { useHasBeenInView } from "@/hooks";
import type { ListedCrop } from "../overview/listCrops";
import { CardHeader } from "./CardHeader";
import { MarketedCropCardBody } from "./MarketedCropCardBody";
import { MarketingCropCardWrap } from "./MarketingCropCardWrap";
import type { ShownCrop } from "./ShownCrop";

/**
 * The default serves crops without a plan, for which no contracts are asked.
 */
const CropCard = ({ crop, hasContracts = false }: { crop: ShownCrop; hasContracts?: boolean }) => (
  <MarketingCropCardWrap marketedCrop={crop}>
    <CardHeader marketedCrop={crop} />
    <MarketedCropCardBody hasContracts={hasContracts} marketedCrop={crop} />
  </MarketingCropCardWrap>
);

/** Asks for the plan and its contracts once somebody sees the card. */
const PlannedCropCard = ({ id }: { id: number }) => {
  // The ref sits on the outer element, which is drawn with or without data, so there is something
  // to observe before anything is fetched.
  const [ref, isSeen] = useHasBeenInView();
  const plan = useReading(GET_MARKETED_CROP, { skip: !isSeen, variables: { id } });
  // Read apart from the plan. The card does not wait for it, and `hasContracts` is false until the
  // summary arrives.
  const contracts = useReading(CASH_CONTRACTS_SUMMARY, {
    skip: !isSeen,
    variables: { marketedCropId: id },
  });
  const marketedCrop = plan.data?.marketedCrop;
  return (
    <div ref={ref} id={`marketed-crop-${id}-row`}>
      {marketedCrop ? (
        <CropCard
          crop={marketedCrop}
          hasContracts={Boolean(contracts.data?.contractsList?.contracts.length)}
        />
      ) : (
        <MarketingCropCardWrap>
          <ReadingView of={plan} subject="This crop">
            {() => null}
          </ReadingView>
        </MarketingCropCardWrap>
      )}
    </div>
  );
};

/** One crop of the overview: a plan with its position, or a crop that could be planned. */
export const MarketedCropCard = ({
  abbreviatedMarketedCrop: crop,
}: {
  /**
   * Tested against undefined and not for truthiness, in line with `isPlan`, so an id of 0 would
   * still count as a plan.
   */
  abbreviatedMarketedCrop: ListedCrop;
}) => (crop.id === undefined ? <CropCard crop={crop} /> : <PlannedCropCard id={crop.id} />);
