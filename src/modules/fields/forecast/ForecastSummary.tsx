import type { WeatherForecast } from "@/collection/graphql/weather";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { WeatherHeading } from "../WeatherHeading";
import { describeRain } from "./describeRain";
import { describeWind } from "./describeWind";

interface ForecastSummaryProps {
  dailyForecast: NonNullable<WeatherForecast["dailyForecast"]>;
  weeklyForecast: NonNullable<WeatherForecast["weeklyForecast"]>;
}

const styles = kitStyleSheet.create({
  rows: { display: "grid", gap: Spacing.xxsmall, margin: 0 },
  row: { display: "flex", gap: Spacing.xsmall, justifyContent: "space-between" },
  label: { whiteSpace: "nowrap" },
  value: { fontWeight: Typography.weights.medium, margin: 0, textAlign: "right" },
});

const Row = ({ label, value }: { label: string; value: string }) => (
  <div className={kitStyleSheet.css(styles.row)}>
    <dt className={kitStyleSheet.css(styles.label)}>{label}</dt>
    <dd className={kitStyleSheet.css(styles.value)}>{value}</dd>
  </div>
);

export const ForecastSummary = ({ dailyForecast, weeklyForecast }: ForecastSummaryProps) => (
  <>
    <WeatherHeading>Forecast for the next 24 hours</WeatherHeading>
    <dl className={kitStyleSheet.css(styles.rows)}>
      <Row {...describeRain(dailyForecast)} />
      <Row label="Wind gusts" value={describeWind({ dailyForecast, weeklyForecast })} />
    </dl>
  </>
);
