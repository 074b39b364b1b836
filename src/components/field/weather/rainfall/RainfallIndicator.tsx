import { useRecentRainfall } from "@/collection/graphql/weather";
import { RainfallBadge } from "./RainfallBadge";

interface RainfallIndicatorProps {
  fieldId: number | string;
  disableTip?: boolean;
}

/** The latest rain on a field, or nothing while none is known. */
export const RainfallIndicator = ({ fieldId, disableTip }: RainfallIndicatorProps) => (
  <RainfallBadge event={useRecentRainfall(Number(fieldId))} disableTip={disableTip} />
);
