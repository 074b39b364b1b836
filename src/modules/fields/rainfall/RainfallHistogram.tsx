/*
 * Shows a field's rain on its card as a loading text, a message that there is none, or a heading
 * over a striped box that links to the rainfall page. The box holds an hourly chart for recent
 * rain and a sentence on when it ended for older rain, with the amount beside either. The event
 * read here decides between them, while RainChart fetches the hourly readings itself by the
 * field's id.
 */
import {
  type RecentRainfall,
  useRainfallHasLoaded,
  useRecentRainfall,
} from "@/collection/graphql/weather";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Spacing } from "@/components/ro-ru/constants";
import { ErrorBoundary } from "@/components/ro-ru/feedback";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { roundDecimal } from "@/lib/decimal";
import { WeatherHeading } from "../WeatherHeading";
import { LastRain } from "./LastRain";
import { MissingRain } from "./MissingRain";
import { RainAmount } from "./RainAmount";
import { RainChart } from "./RainChart";
import { RainfallLink } from "./RainfallLink";

const { smoke97, smoke99 } = GreyColors;

const styles = kitStyleSheet.create({
  box: {
    alignItems: "center",
    background: `repeating-linear-gradient(-45deg, ${smoke97} 0 6px, ${smoke99} 6px 12px)`,
    borderRadius: BorderRadius.medium,
    color: UIColors.regular,
    display: "flex",
    minHeight: "4.5rem",
    padding: Spacing.xsmall,
    textDecoration: "none",
    ":hover": { textDecoration: "none" },
  },
  rain: { flex: "0 0 80%", minWidth: 0, paddingRight: Spacing.xsmall },
  amount: { flex: "0 0 20%", textAlign: "right" },
});

interface RainProps {
  fieldId: number;
  rain: RecentRainfall;
}

/**
 * The amount is rounded before RainAmount judges it, so the highlight follows the number on
 * display: 0.096 becomes 0.1 and, if recent, is marked.
 */
const Rain = ({ fieldId, rain }: RainProps) => {
  const isRecent = rain.state === "recent";
  return (
    <>
      <div className={kitStyleSheet.css(styles.rain)}>
        {isRecent ? <RainChart fieldId={fieldId} /> : <LastRain endTime={rain.endTime} />}
      </div>
      <div className={kitStyleSheet.css(styles.amount)}>
        <RainAmount amount={roundDecimal(rain.amount, 2)} state={rain.state} />
      </div>
    </>
  );
};

/** The rain on a field card: the last 24 hours by the hour, or how long it has been dry. */
export const RainfallHistogram = ({ fieldId }: { fieldId: number }) => {
  const hasLoaded = useRainfallHasLoaded();
  const rain = useRecentRainfall(fieldId);
  // Must come before the test for an amount, because a field has no rain before loading either and
  // would be reported as missing.
  if (!hasLoaded) return <>Loading rainfall data…</>;
  // A missing event and an amount of 0 both end here, so the heading and the link appear only with
  // an amount to show.
  if (!rain?.amount) return <MissingRain />;

  // The error boundary stands inside the link: if drawing the rain throws, its message replaces
  // the content while the heading and the link remain.
  return (
    <div>
      <WeatherHeading>
        {rain.state === "recent" ? "Rainfall in the last 24 hours" : "Rainfall"}
      </WeatherHeading>
      <RainfallLink fieldId={fieldId} className={kitStyleSheet.css(styles.box)}>
        <ErrorBoundary fallback="Error processing rainfall data">
          <Rain fieldId={fieldId} rain={rain} />
        </ErrorBoundary>
      </RainfallLink>
    </div>
  );
};
