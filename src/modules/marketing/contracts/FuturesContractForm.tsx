/*
 * Joins the record form for futures contracts to the shared editor page and fields. The stored
 * contract, if there is one, fills the values, and the watched values flow back into the summary
 * and decide which fields show. Saving goes through the form's requests and then leaves the page,
 * while cancelling and deleting are left to the editor.
 */
import { futuresContractRequests } from "@/collection/graphql/contracts";
import type {
  EditableFuturesContractFragment,
  FuturesContractFragment,
} from "@/collection/graphql/generated";
import { useRecordForm } from "@/components/ro-ru/record-form";
import { ContractUnit } from "@/components/units";
import { ContractEditor } from "./ContractEditor";
import { AmountField, ExchangeFields, NotesField } from "./contractFields";
import type { ContractCrop } from "./contractKinds";
import { FuturesContractSchema } from "./contractSchemas";
import { leaveContract } from "./leaveContract";
import { readContract } from "./readContract";
import { FuturesSummary } from "./summary/FuturesSummary";

interface FuturesContractFormProps {
  contract?: EditableFuturesContractFragment;
  crop: ContractCrop;
  year: number;
}

/**
 * Values can be read from either shape of a futures contract. With none, readContract has only the
 * crop to start from.
 */
type StoredContract = EditableFuturesContractFragment | FuturesContractFragment;

/** Adds a futures contract, or changes or deletes the given one. */
export const FuturesContractForm = ({ contract, crop, year }: FuturesContractFormProps) => {
  const form = useRecordForm({
    onSaved: () => leaveContract({ crop, isEdited: Boolean(contract), kind: "futures", year }),
    record: contract,
    requests: futuresContractRequests,
    schema: FuturesContractSchema,
    toValues: (stored?: StoredContract) => readContract(crop, stored),
  });
  // Watching all values renders this component again on each change, which keeps the summary
  // current and lets the settlement price come and go with the status. The schema demands that
  // price under the same condition, CLOSED.
  const values = form.watch();
  // The unit comes from the stored contract. A new one has none yet, which leaves ContractUnit
  // with the crop alone.
  const measured = { marketedCrop: crop, quantityUnit: contract?.quantityUnit };
  const unit = <ContractUnit contract={measured} />;
  return (
    <ContractEditor
      crop={crop}
      form={form}
      id={contract?.id}
      kind="futures"
      summary={
        <FuturesSummary
          contract={{ ...values, netGain: contract?.netGain }}
          crop={crop}
          unit={unit}
        />
      }
      year={year}
    >
      <ExchangeFields contractType="FuturesContract" crop={crop} unit={unit} />
      <AmountField
        label="Futures price"
        name="contractPrice"
        suffix={<ContractUnit contract={measured} per="unit" />}
      />
      {values.contractStatus === "CLOSED" && (
        <AmountField label="Settlement price" name="settlementPrice" />
      )}
      <NotesField />
    </ContractEditor>
  );
};
