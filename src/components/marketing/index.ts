export { AdvisorSponsorImage } from "./advisor/AdvisorSponsorImage";
export { BasisInput } from "./basis/BasisInput";
export { CropEditModal } from "./crop-form/CropEditModal";
export { Disclaimer } from "./Disclaimer";
export { Cell } from "./display/Cell";
export { CellRow } from "./display/CellRow";
export { DetailsItem } from "./display/DetailsItem";
export { ExpansionCell } from "./display/ExpansionCell";
export { OpenClosedTab } from "./display/OpenClosedTab";
export { PercentProduction } from "./display/PercentProduction";
export { RedGreenText } from "./display/RedGreenText";
export { Toggle } from "./display/Toggle";
export {
  MarketingPageContextProvider,
  useMarketingPageContext,
} from "./page-context/MarketingPageContext";
export { BaseProgressBar } from "./progress/BaseProgressBar";
export { IndependentProgressBar } from "./progress/IndependentProgressBar";
export { contractsStyles } from "./styles/contractsStyles";
export { dashboardStyles } from "./styles/dashboardStyles";
export { formStyles } from "./styles/formStyles";
