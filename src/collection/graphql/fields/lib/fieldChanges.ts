import { omit } from "lodash-es";
import { marketingClient } from "@/collection/graphql/clients";
import { GET_FIELD_CROPS } from "@/collection/graphql/fieldCrops";
import type { CreateFieldInput, UpdateFieldInput } from "@/collection/graphql/generated";
import { refreshHistoricalRainfall } from "@/collection/graphql/weather";
import type { Change } from "@/lib/saving";
import { deleteRecords } from "../../deleteRecords";
import { describeChange } from "../../describeChange";
import { showAtOnce } from "../../showAtOnce";
import { CREATE_FIELD } from "../mutations/createField";
import { DELETE_FIELDS } from "../mutations/deleteFields";
import { UPDATE_FIELD } from "../mutations/updateField";

/** What was stored stays so, whatever becomes of the reading that follows. */
const ignoreFailure = () => {};

/** Every screen that lists or counts fields asks for them again. */
export const sendNewField = async (field: CreateFieldInput, change?: Change) => {
  const answer = await marketingClient.mutate({
    context: describeChange(change),
    mutation: CREATE_FIELD,
    variables: { field },
    update: (cache) => {
      cache.evict({ id: "ROOT_QUERY", fieldName: "getFields" });
    },
  });
  refreshHistoricalRainfall().catch(ignoreFailure);
  return answer;
};

/** Crops that cover their field change their shape and their acres with it. */
const refreshCrops = (fieldId: number) =>
  marketingClient.query({
    query: GET_FIELD_CROPS,
    variables: { fields: [fieldId] },
    fetchPolicy: "network-only",
  });

/** These are sent in another form than they are read. */
const differentWhenRead = ["attachments", "id", "productionHistory"];

export const sendFieldUpdate = async (field: UpdateFieldInput, change?: Change) => {
  const record = { __typename: "Field", id: field.id };
  const answer = await showAtOnce(record, omit(field, differentWhenRead), () =>
    marketingClient.mutate({
      context: describeChange(change),
      mutation: UPDATE_FIELD,
      variables: { field },
    }),
  );
  const isLandChanged = field.geometry !== undefined || field.acreage !== undefined;
  if (isLandChanged) refreshCrops(field.id).catch(ignoreFailure);
  return answer;
};

/** The server deletes the fields' crops with them. */
export const deleteFields = (fieldIds: readonly number[]): Promise<void> =>
  deleteRecords({
    __typename: "Field",
    ids: fieldIds,
    mutation: DELETE_FIELDS,
    refetchQueries: ["getBasicFieldsData", "GetFieldCrops"],
    toVariables: (fieldIds) => ({ fieldIds }),
  });
