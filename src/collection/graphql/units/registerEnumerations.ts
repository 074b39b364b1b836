/*
 * On import, gives validation a function that reads the enumerations from the cache at each call,
 * without asking the server.
 */
import { defaultCache } from "@/collection/graphql/cache";
import { provideEnumerations } from "@/lib/validation";
import { getAllUnits } from "./queries/getAllUnits";

provideEnumerations(() => defaultCache.readQuery({ query: getAllUnits })?.allEnums);
