import { createContext, type ReactNode, useContext, useMemo, useState } from "react";
import type {
  GetAdvisorRecommendationCommoditiesByYearQuery,
  GetAdvisorRecommendationsQuery,
} from "@/collection/graphql/generated";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { MARKETING_ONBOARDING_ADD_CROP } from "@/lib/metrics";
import type { OpenedCrop } from "../crop-form/OpenedCrop";

type AdvisorCommodity =
  GetAdvisorRecommendationCommoditiesByYearQuery["getAdvisorRecommendationCommoditiesByYear"][number];
type AdvisorRecommendation = GetAdvisorRecommendationsQuery["getAdvisorRecommendations"][number];

interface AdvisorLists {
  /** What the partner programme covers in the crop year. */
  advisorCommodities: readonly AdvisorCommodity[];
  advisorRecommendations: readonly AdvisorRecommendation[];
}

interface MarketingPage extends AdvisorLists {
  /** The crop that the page's form shows. */
  marketedCropModalData: OpenedCrop;
  showCropModal: boolean;
  closeCropEditModal: () => void;
  /** Without a crop the form begins one of the selected year. */
  openCropEditModal: (crop?: OpenedCrop) => void;
}

const MarketingPageContext = createContext<Partial<MarketingPage>>({});

/** The overview's form and programme, for every card on it. Other pages have none of this. */
export const useMarketingPageContext = () => useContext(MarketingPageContext);

export const MarketingPageContextProvider = ({
  advisorCommodities,
  advisorRecommendations,
  children,
}: AdvisorLists & { children: ReactNode }) => {
  const [cropYear] = useCurrentCropYear();
  const [crop, setCrop] = useState<OpenedCrop>();

  const page = useMemo(
    (): MarketingPage => ({
      advisorCommodities,
      advisorRecommendations,
      closeCropEditModal: () => setCrop(undefined),
      marketedCropModalData: crop ?? {},
      openCropEditModal: (opened) => {
        if (opened?.id || opened?.commodity) return setCrop(opened);
        MARKETING_ONBOARDING_ADD_CROP.track({
          crop_year: cropYear,
          modal_name: "onboarding_details",
        });
        setCrop({ year: cropYear });
      },
      showCropModal: crop !== undefined,
    }),
    [advisorCommodities, advisorRecommendations, crop, cropYear],
  );
  return <MarketingPageContext value={page}>{children}</MarketingPageContext>;
};
