export { useAnalyticsSetup } from "./useAnalyticsSetup";
export { useDocumentTitle } from "./useDocumentTitle";
export { useMenuState } from "./useMenuState";
export { useMobileListeners } from "./useMobileListeners";
export { useSentrySetup } from "./useSentrySetup";
