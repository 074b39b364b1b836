import { cacheSizes } from "@apollo/client/utilities";

// A large farm's lists hold more records than the stock limits allow for. Beyond them every small
// change has all lists read anew, which takes seconds instead of a moment.
cacheSizes["inMemoryCache.executeSelectionSet"] = 400_000;
cacheSizes["inMemoryCache.executeSubSelectedArray"] = 100_000;
