import { once } from "lodash-es";
import { asapScheduler, filter, firstValueFrom, observeOn } from "rxjs";
import { getCurrentCropYear } from "@/hooks/cropYear";
import { marketingClient, restClient } from "../clients";
import { GET_COMMODITIES } from "../commodities";
import { GET_CURRENT_ENTERPRISE } from "../enterprise";
import { GET_FIELD_CROPS } from "../fieldCrops";
import { getAllUnits } from "../units";
import { getUserConfig } from "../userConfig/queries/getUserConfig";
import { GET_CURRENT_USER } from "../users";

/** What nearly every screen needs. A domain adds its line when its first screen would wait for it. */
const requests = [
  () => marketingClient.query({ query: GET_CURRENT_ENTERPRISE }),
  () => restClient.query({ query: getUserConfig }),
  () =>
    marketingClient.query({
      query: GET_FIELD_CROPS,
      variables: { years: [getCurrentCropYear()] },
    }),
  () => marketingClient.query({ query: GET_COMMODITIES }),
  () => marketingClient.query({ query: getAllUnits }),
];

const signedIn = () =>
  firstValueFrom(
    restClient
      .watchQuery({ query: GET_CURRENT_USER, fetchPolicy: "cache-only" })
      // A watched query can't be left from within its first answer.
      .pipe(
        observeOn(asapScheduler),
        filter(({ data }) => Boolean(data?.currentUser)),
      ),
  );

/**
 * Warms the cache for the first screens, once for a page load and as soon as the user is known. What
 * fails here is asked for again by the screen that needs it.
 */
export const prefetch = once((): void => {
  signedIn().then(() => Promise.allSettled(requests.map((request) => request())));
});
