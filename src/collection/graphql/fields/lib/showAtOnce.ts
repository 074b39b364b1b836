import type { ApolloCache } from "@apollo/client";
import { omit } from "lodash-es";
import type { UpdateFieldInput } from "@/collection/graphql/generated";
import { showAtOnce as showRecordAtOnce } from "../../cache/showAtOnce";

/** Sent in another form than they are read. */
const differentWhenRead = ["attachments", "id", "productionHistory"];

/** Lays the sent values over the cached field until the returned function takes them off. */
export const showAtOnce = (cache: ApolloCache, field: UpdateFieldInput) =>
  showRecordAtOnce(cache, { __typename: "Field", id: field.id }, omit(field, differentWhenRead));
