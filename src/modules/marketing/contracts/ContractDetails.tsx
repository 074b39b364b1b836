/*
 * Reads either a stored contract or, for a new one, just the marketed crop, and takes the crop
 * from whichever reading ran. The outcome is checked in a fixed order: a contract that is missing
 * or of another kind, a missing crop, a kind that does not suit the crop, a failed reading. Only
 * with a crop at hand does the form of the kind appear, and the crop it gets lists just the months
 * that may be offered.
 */
import { uniqBy } from "lodash-es";
import { getEditableContract } from "@/collection/graphql/contracts";
import type { GetEditableContractQuery } from "@/collection/graphql/generated";
import { GET_MARKETED_CROP } from "@/collection/graphql/marketing";
import { useReading } from "@/collection/graphql/useReading";
import { LoadingFailure, LoadingWrapper, Redirect } from "@/components/ro-ru/feedback";
import { addressOf } from "@/lib/addressOf";
import { toLocalDay } from "@/lib/toLocalDay";
import { CashContractForm } from "./CashContractForm";
import { type ContractCrop, type ContractKind, contractKinds } from "./contractKinds";
import { FuturesContractForm } from "./FuturesContractForm";
import { OptionsContractForm } from "./OptionsContractForm";

interface ContractDetailsProps {
  /** Without one the page adds a contract. */
  contractId?: number;
  cropId: number;
  kind: ContractKind;
  year: number;
}

type StoredContract = GetEditableContractQuery["contract"];

interface ContractFormProps {
  contract?: StoredContract;
  crop: ContractCrop;
  kind: ContractKind;
  year: number;
}

const isOfKind = (contract: StoredContract | undefined, kind: ContractKind) =>
  contract?.__typename === contractKinds[kind].typename;

/** Offers what trades today. Options end before their futures, and a stored contract keeps its month. */
const withMonths = (crop: ContractCrop, kind: ContractKind, contract?: StoredContract) => {
  const today = toLocalDay(new Date());
  // The end day itself still counts: on 2020-11-20 an option ending that day is offered, and one
  // that ended on 2020-11-19 is not. Months without an end day stay, and for other kinds nothing
  // is filtered.
  const months = crop.underlyings.filter(
    ({ optionsExpirationDate: end }) => kind !== "options" || !end || end >= today,
  );
  // uniqBy keeps the first of equal symbols, so the contract's own month leads the list and wins
  // over the crop's entry for it. Without one, the empty array flattens away.
  return { ...crop, underlyings: uniqBy([contract?.underlying ?? [], months].flat(), "symbol") };
};

/** The form of the contract's kind. */
const ContractForm = ({ contract, crop, kind, year }: ContractFormProps) => {
  const page = { crop, year };
  if (kind === "futures") {
    // Narrows the union to this form's type. ContractDetails turns away stored contracts of
    // another kind beforehand, so undefined means a new contract here.
    const stored = contract?.__typename === "FuturesContract" ? contract : undefined;
    return <FuturesContractForm {...page} contract={stored} />;
  }
  if (kind === "options") {
    const stored = contract?.__typename === "OptionsContract" ? contract : undefined;
    return <OptionsContractForm {...page} contract={stored} />;
  }
  const stored = contract?.__typename === "CashContract" ? contract : undefined;
  return <CashContractForm {...page} contract={stored} />;
};

/**
 * Adds or changes a contract of a marketed crop. Only crops without futures have cash contracts here;
 * those of all others stand in the list of contracts.
 */
export const ContractDetails = ({ contractId, cropId, kind, year }: ContractDetailsProps) => {
  const isNew = contractId === undefined;
  // Hooks have to run in every render, so both readings are set up and skip holds one of them
  // back. The 0 only satisfies the type while this reading is skipped.
  const contracts = useReading(getEditableContract, {
    skip: isNew,
    variables: { id: contractId ?? 0 },
  });
  const crops = useReading(GET_MARKETED_CROP, { skip: !isNew, variables: { id: cropId } });
  const contract = contracts.data?.contract;
  const crop = (isNew ? crops.data : contract)?.marketedCrop;
  const cropPage = addressOf.marketedCrop(year, cropId);
  const contractsPage = addressOf.marketedCropContracts(year, cropId);

  const isOfFarmPrice = Boolean(crop && !crop.allowsSpeculativeContracts);
  // Futures and options from before the farm went by a price of its own still count.
  const isUnfit = kind === "cash" ? !isOfFarmPrice : isNew && isOfFarmPrice;
  const reading = isNew ? crops : contracts;
  // Stands before the check of the crop, so that a stored contract without a crop, or an options
  // contract opened as futures, gets the notice about the contract.
  if (!isNew && (reading.isUnknown || (reading.data && !(crop && isOfKind(contract, kind))))) {
    return (
      <Redirect notice="Unable to load specified contract" replace={false} to={contractsPage} />
    );
  }
  if (reading.isUnknown || (reading.data && !crop)) {
    return (
      <Redirect
        notice="Unable to load associated marketed crop"
        replace={false}
        to={contractsPage}
      />
    );
  }
  if (isUnfit) return <Redirect to={cropPage} />;
  if (reading.hasFailed) {
    return <LoadingFailure onRetry={reading.readAgain} title="This contract could not be loaded" />;
  }
  return crop ? (
    <ContractForm
      contract={contract}
      crop={withMonths(crop, kind, contract)}
      kind={kind}
      year={year}
    />
  ) : (
    <LoadingWrapper />
  );
};
