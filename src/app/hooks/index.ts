export { useAnalyticsSetup } from "./useAnalyticsSetup";
export { useDocumentTitle } from "./useDocumentTitle";
export { useFocusRescue } from "./useFocusRescue";
export { useMenuState } from "./useMenuState";
export { useMobileListeners } from "./useMobileListeners";
export { useSentrySetup } from "./useSentrySetup";
