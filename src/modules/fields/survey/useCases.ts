/** What the survey asks about, by the ids under which the answers are stored. */
export const useCases = {
  monitor_weather: "Monitoring weather and/or crop conditions at specific locations",
  track_activities: "Tracking everything that was done to my fields and the resulting yield",
  see_profit: "Seeing the profit or loss for all my fields and crops",
  market_grain: "Marketing my grain strategically and/or at the location with the best bid",
  provide_reports: "Providing reports to third party stakeholders",
  track_inputs: "Tracking my input purchases and their average cost",
  assign_work: "Assigning work orders to people on my farm or for custom hire",
} as const;

/** A use case that was never touched is missing. */
export type UseCaseChoices = Partial<Record<string, boolean>>;
