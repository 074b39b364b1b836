import type { EnterpriseFragment, UpdateEnterpriseInput } from "@/collection/graphql/generated";
import type { ChangeRequests } from "@/lib/saving";
import { prepareMutation } from "../prepareMutation";
import { readCurrent } from "../readCurrent";
import { UPDATE_ENTERPRISE } from "./mutations/updateEnterprise";
import { GET_CURRENT_ENTERPRISE } from "./queries/getCurrentEnterprise";

/** For the forms that change the farm's own record. Each says in its own words that it has failed. */
export const prepareEnterpriseRequests = (
  failureMessage: string,
): ChangeRequests<UpdateEnterpriseInput, EnterpriseFragment> => {
  const update = prepareMutation(UPDATE_ENTERPRISE, [], { failureMessage });
  return {
    type: "Enterprise",
    read: async () => (await readCurrent(GET_CURRENT_ENTERPRISE, {})).currentEnterprise,
    update: async (_id, values, change) => {
      // Most countries have no states.
      const enterprise = { ...values, state: values.state || null };
      return (await update({ enterprise }, change)).data?.updateEnterprise?.enterprise;
    },
  };
};
