/*
 * Gives the forms of leases, loans and revenue agreements one object each for creating, reading
 * and updating their records. The three work alike: a creation unwraps its own mutation's answer
 * and passes the record through showAgreement, a read goes through the shared query and checks the
 * type, and an update returns the changed record directly. They differ in their mutations, in the
 * field that holds the record and in the type name, which must agree within each object.
 */
import type {
  AgreementFragment,
  LeaseAgreementFieldInput,
  LoanAgreementFieldInput,
  RevenueAgreementFieldInput,
} from "@/collection/graphql/generated";
import type { RecordRequests } from "@/lib/saving";
import { prepareMutation } from "../prepareMutation";
import { readCurrent } from "../readCurrent";
import { showInLists, withRecord } from "../showInLists";
import { CREATE_LEASE_AGREEMENT } from "./mutations/createLeaseAgreement";
import { CREATE_LOAN_AGREEMENT } from "./mutations/createLoanAgreement";
import { CREATE_REVENUE_AGREEMENT } from "./mutations/createRevenueAgreement";
import { UPDATE_LEASE_AGREEMENT } from "./mutations/updateLeaseAgreement";
import { UPDATE_LOAN_AGREEMENT } from "./mutations/updateLoanAgreement";
import { UPDATE_REVENUE_AGREEMENT } from "./mutations/updateRevenueAgreement";
import { getAgreement } from "./queries/getAgreement";
import { getAgreements } from "./queries/getAgreements";

/**
 * Picks from the union the member with this type name. The question mark also lets in members that
 * declare the name as optional.
 */
type Agreement<Type> = Extract<AgreementFragment, { __typename?: Type }>;
export type LeaseAgreement = Agreement<"LeaseAgreement">;
export type LoanAgreement = Agreement<"LoanAgreement">;
export type RevenueAgreement = Agreement<"RevenueAgreement">;

/**
 * A missing agreement is of no type: the optional chaining gives undefined, which equals no type
 * name.
 */
const isOfType = <Type extends string>(
  agreement: AgreementFragment | null,
  type: Type,
): agreement is Agreement<Type> => agreement?.__typename === type;

/**
 * The query finds an agreement by id whatever its kind, so the type is checked afterwards. A
 * loan's id read through leaseRequests gives null, not a loan that passes for a lease.
 */
const readOfType =
  <Type extends string>(type: Type) =>
  async (id: number) => {
    const { agreement } = await readCurrent(getAgreement, { id });
    return isOfType(agreement, type) ? agreement : null;
  };

/**
 * Shared by all six mutations below, so a change here affects every kind of agreement.
 */
const lists = ["getAgreements"];

/**
 * Serves all three kinds, as they stand together in one list. The type parameter keeps the
 * narrower type of what was created, and an answer without a record is handed on as it is.
 */
const showAgreement = <Created extends AgreementFragment>(created?: Created | null) =>
  showInLists(created, getAgreements, ({ agreements }, agreement) => ({
    agreements: withRecord(agreements, agreement),
  }));

const createLease = prepareMutation(CREATE_LEASE_AGREEMENT, lists);
const updateLease = prepareMutation(UPDATE_LEASE_AGREEMENT, lists);

export const leaseRequests: RecordRequests<LeaseAgreementFieldInput, LeaseAgreement> = {
  type: "LeaseAgreement",
  create: async (agreement, change) => {
    const { data } = await createLease({ agreement }, change);
    return showAgreement(data?.createLeaseAgreement?.leaseAgreement);
  },
  read: readOfType("LeaseAgreement"),
  update: async (id, agreement, change) => {
    // The mutation takes the id inside the agreement. It is spread last, so it wins over whatever
    // the values hold.
    const { data } = await updateLease({ agreement: { ...agreement, id } }, change);
    return data?.updateLeaseAgreement?.leaseAgreement;
  },
};

const createLoan = prepareMutation(CREATE_LOAN_AGREEMENT, lists);
const updateLoan = prepareMutation(UPDATE_LOAN_AGREEMENT, lists);

export const loanRequests: RecordRequests<LoanAgreementFieldInput, LoanAgreement> = {
  type: "LoanAgreement",
  create: async (agreement, change) => {
    const { data } = await createLoan({ agreement }, change);
    // Each step down the answer is optional, so an answer without data reaches showAgreement as
    // undefined and doesn't throw here.
    return showAgreement(data?.createLoanAgreement?.loanAgreement);
  },
  read: readOfType("LoanAgreement"),
  update: async (id, agreement, change) => {
    const { data } = await updateLoan({ agreement: { ...agreement, id } }, change);
    return data?.updateLoanAgreement?.loanAgreement;
  },
};

const createRevenue = prepareMutation(CREATE_REVENUE_AGREEMENT, lists);
const updateRevenue = prepareMutation(UPDATE_REVENUE_AGREEMENT, lists);

export const revenueRequests: RecordRequests<RevenueAgreementFieldInput, RevenueAgreement> = {
  type: "RevenueAgreement",
  create: async (agreement, change) => {
    const { data } = await createRevenue({ agreement }, change);
    return showAgreement(data?.createRevenueAgreement?.revenueAgreement);
  },
  read: readOfType("RevenueAgreement"),
  update: async (id, agreement, change) => {
    const { data } = await updateRevenue({ agreement: { ...agreement, id } }, change);
    // Only creations go through showAgreement; an update just returns the record, or undefined
    // where the answer has none.
    return data?.updateRevenueAgreement?.revenueAgreement;
  },
};
