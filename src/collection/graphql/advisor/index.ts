export { useZuvuAdvisorConfig } from "./hooks/useZuvuAdvisorConfig";
export { setZenthraPlusRecommendationsPreference } from "./mutations/setZenthraPlusRecommendationsPreference";
export { getAdvisorCommentaries } from "./queries/getAdvisorCommentaries";
export { getAdvisorRecommendationCommoditiesByYear } from "./queries/getAdvisorRecommendationCommoditiesByYear";
export { getAdvisorRecommendations } from "./queries/getAdvisorRecommendations";
export { getRssEntry } from "./queries/getRssEntry";
export { ZuvuAdvisorConfigSchema } from "./schemas/ZuvuAdvisorConfigSchema";
