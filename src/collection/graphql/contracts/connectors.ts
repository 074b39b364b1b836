import { pick } from "lodash-es";
import { connect } from "@/hooks/connect";
import { useContractMutations } from "./hooks/useContractMutations";
import { useScaleTicketMutations } from "./hooks/useScaleTicketMutations";

export const withCreateCashContract = connect(() =>
  pick(useContractMutations(), "createCashContract"),
);

export const withEditFuturesContract = connect(() =>
  pick(useContractMutations(), "editFuturesContract"),
);

export const withDeleteScaleTicket = connect(() =>
  pick(useScaleTicketMutations(), "deleteScaleTicket"),
);
