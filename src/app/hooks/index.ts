export { useAnalyticsSetup } from "./useAnalyticsSetup";
export { useDocumentTitle } from "./useDocumentTitle";
export { useMobileListeners } from "./useMobileListeners";
export { useSentrySetup } from "./useSentrySetup";
