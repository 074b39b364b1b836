export { advisorClient } from "./advisorClient";
export { forecastClient } from "./forecastClient";
export { getRefusal } from "./getRefusal";
export { marketingClient } from "./marketingClient";
export { notificationsClient } from "./notificationsClient";
export { restClient } from "./restClient";
export { wrapWithProvider } from "./wrapWithProvider";
