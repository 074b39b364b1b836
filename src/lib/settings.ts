import type { BuildSettings } from "../../scripts/buildSettings.ts";

declare const __BUILD_SETTINGS__: BuildSettings;

const build = __BUILD_SETTINGS__;

/** Everything that a deployment may set. A missing key leaves its service off or on a local stand-in. */
export const settings = {
  /** Sent as "X-Client-Version". */
  clientVersion: build.CLIENT_VERSION,
  /** Is what users can tell. */
  shownVersion: build.CLIENT_VERSION ?? build.PACKAGE_VERSION,
  /** "yes" gives the GraphQL client's own warnings their full texts. */
  showGraphQLErrors: build.APOLLO_SHOW_ERRORS === "yes",
  isProduction: import.meta.env.PROD,
  sentryDsn: build.SENTRY_DSN,
  sentryEnvironment: build.SENTRY_ENVIRONMENT,
  /** File storage and picker; without it the farm server keeps the files. */
  filePickerKey: build.FILEPICKER_IO_API_KEY,
  /** Map tiles, static pictures and place search. */
  mapServiceToken: build.DEDIVI_DAVUDI_DUZAV,
  mapServiceHost: "api.mapbox.com",
  flagClientId: build.LAUNCHDARKLY_ID,
  segmentKey: build.SEGMENT_KEY,
  pendoKey: build.PENDO_API_KEY,
  oneSignalAppId: build.ONESIGNAL_APP_ID,
  monitoringApplicationId: build.RUM_APPLICATION_ID,
  monitoringClientToken: build.RUM_CLIENT_TOKEN,
  monitoringSite: "datadoghq.com",
  /** Requests to this domain and those below it carry the marks that monitoring follows. */
  tracedDomain: "example.com",
} as const;

/** How users reach the company. */
export const contactSettings = {
  websiteUrl: "https://www.example.com",
  privacyUrl: "https://www.example.com/policies",
  salesEmail: "sales@example.com",
  salesPhone: "555-010-0142",
  salesPhoneFormatted: "(555) 010-0142",
  supportEmail: "support@example.com",
  supportPhone: "555-010-0143",
  supportPhoneFormatted: "(555) 010-0143",
  supportUrl: "https://support.example.com",
  termsUrl: "https://www.example.com/terms",
  /** On connecting a farm to the grain buyers' network. */
  grainNetworkUrl: "https://www.example.com/connect-to-graindel-network",
  /** An outside page on how to allow cookies, browser by browser. */
  cookieHelpUrl: "https://support.google.com/accounts/answer/61416",
} as const;

/** Pages about the figures of the market. */
export const marketDataSettings = {
  helpUrl: "https://support.example.com/marketing-calculations",
  vendorUrl: "https://www.example.com/market-data",
  termsUrl: "https://www.example.com/market-data/terms",
} as const;

/** The article on what satellite pictures tell. */
export const imagerySettings = {
  helpUrl: "https://support.example.com/satellite-imagery",
} as const;

/** The phone app around this program. */
export const phoneAppSettings = {
  /** The same program in a browser. */
  webApplicationUrl: "https://app.example.com",
  /** Also names the folder of its cached files. */
  applicationId: "com.example.graindelzuvu",
  appStoreUrl: `https://apps.apple.com/app/id${build.APP_STORE_ID ?? "0000000000"}`,
  playStoreUrl: "https://play.google.com/store/apps/details?id=com.example.graindelzuvu",
} as const;

/** Outside pages that help with files of a farm's land. */
export const landFileSettings = {
  /** Finds the Farm Service Agency's office of a county. */
  fsaOfficesUrl: "https://offices.sc.egov.usda.gov/locator/app",
  zipHelpUrl:
    "https://support.microsoft.com/en-us/windows/zip-and-unzip-files-8d28fa72-f2f9-712f-67df-f80cf89fd4e5",
} as const;

/** The partners with whom a farm can share its fields. */
export const partnerSettings = {
  indigoUrl: "https://indigo.example.com/growers",
  noriUrl: "https://nori.example.com/growers",
  soilvaneUrl: "https://soilvane.example.com/growers",
  soilvaneEmail: "growers@soilvane.example.com",
  /** Knows who advises which farm. */
  ostrandContact: "Tom Alvarez",
  ostrandEmail: "growers@ostrand.example.com",
} as const;
