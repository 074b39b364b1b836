import { API_VERSION } from "@/lib/ajax";

/** Only a browser on the server's own machine may reach it without encryption. */
const isOnThisMachine = ({ hostname, protocol }: Location) =>
  protocol === "http:" && /^(localhost|127\.0\.0\.1|\[::1\])$/.test(hostname);

/** Where a provider asks the farm for its consent. */
export const getConnectUrl = (integrationId: string, location: Location) =>
  `${isOnThisMachine(location) ? "http" : "https"}://${location.host}/${API_VERSION}/integrations/${integrationId}/connect`;
