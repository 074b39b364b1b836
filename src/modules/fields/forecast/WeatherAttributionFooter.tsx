/*
 * Draws a rule and, under it, the logo and name of the forecasts' provider. One feature flag picks
 * both.
 */
import { UIColors } from "@/components/ro-ru/colors";
import { Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { DarkSkyLogo, WeatherKitLogo } from "@/components/ro-ru/logo";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useReleaseFeature } from "@/hooks";

const styles = kitStyleSheet.create({
  footer: { color: UIColors.quiet, fontSize: Typography.sizes.sm, width: "100%" },
  rule: { border: 0, borderTop: Borders.regular, margin: `0 0 ${Spacing.regular}` },
  provider: { alignItems: "center", display: "flex", gap: Spacing.xsmall },
});

/** Names who made the forecasts. */
export const WeatherAttributionFooter = () => {
  // A flag without a value becomes false here, so DarkSky is named unless the flag is on.
  const isWeatherKit = Boolean(useReleaseFeature("weather-kit-attribution"));
  // Logo and text read the same constant, so they can't name different providers.
  return (
    <div className={kitStyleSheet.css(styles.footer)}>
      <hr className={kitStyleSheet.css(styles.rule)} />
      <div className={kitStyleSheet.css(styles.provider)}>
        {isWeatherKit ? <WeatherKitLogo /> : <DarkSkyLogo />}
        <span>Forecasts provided by {isWeatherKit ? "WeatherKit" : "DarkSky"}</span>
      </div>
    </div>
  );
};
