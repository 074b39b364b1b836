import { ApolloLink } from "@apollo/client";
import { type DocumentNode, visit } from "graphql";
import { mapValues, once } from "lodash-es";
import { of } from "rxjs";
import { minimalActivityListRequest } from "../../activities/queries/getMinimalActivityList";
import { defaultCache } from "../../cache";
import { latestSatelliteImagesRequest } from "../../fieldLayers/queries/getLatestSatelliteImages";
import { fieldCropChooserRequest } from "../../fields/queries/getFieldCropChooserData";
import { productPurchaseDetailRequest } from "../../products/queries/getProductPurchaseDetail";
import { profitAndLossRequest } from "../../profit_and_loss/queries/getProfitAndLossForYear";

const hasDirective = (document: DocumentNode, name: string) => {
  let isFound = false;
  visit(document, {
    Directive: (directive) => {
      isFound ||= directive.name.value === name;
    },
  });
  return isFound;
};

/** The document with its fragments and type names, and without what the cache computes. */
const complete = (request: DocumentNode) =>
  visit(defaultCache.transformDocument(request), {
    Field: ({ directives }) =>
      directives?.some(({ name }) => name.value === "client") ? null : undefined,
  });

const requests: Record<string, () => DocumentNode> = mapValues(
  {
    getFieldCropChooserData: fieldCropChooserRequest,
    GetLatestSatelliteImages: latestSatelliteImagesRequest,
    getMinimalActivityList: minimalActivityListRequest,
    getProductPurchaseDetail: productPurchaseDetailRequest,
    GetProfitAndLossForYear: profitAndLossRequest,
  },
  (request) => once(() => complete(request)),
);

/**
 * Asks for the long lists of a large farm with all that belongs to them. The screens' own documents
 * name each list as one value, which the cache keeps whole: to store and read thousands of records by
 * themselves blocks the page for seconds.
 */
export const wholeListsLink = new ApolloLink((operation, forward) => {
  const getRequest = requests[operation.operationName ?? ""];
  if (!getRequest) return forward(operation);
  // Who may not read the list asks for nothing.
  if (hasDirective(operation.query, "skip")) return of({ data: {} });
  return forward(Object.create(operation, { query: { value: getRequest() } }));
});
