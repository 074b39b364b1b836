import { futuresContractRequests } from "@/collection/graphql/contracts";
import type {
  EditableFuturesContractFragment,
  FuturesContractFragment,
} from "@/collection/graphql/generated";
import { useRecordForm } from "@/components/ro-ru/record-form";
import { ContractUnit } from "@/components/units";
import { toLocalDay } from "@/lib/toLocalDay";
import { ContractEditor } from "./ContractEditor";
import {
  AmountField,
  DayField,
  NotesField,
  QuantityField,
  StatusField,
  TypeFields,
} from "./contractFields";
import type { ContractCrop } from "./contractKinds";
import { FuturesContractSchema } from "./contractSchemas";
import { leaveContract } from "./leaveContract";
import { FuturesSummary } from "./summary/FuturesSummary";

interface FuturesContractFormProps {
  contract?: EditableFuturesContractFragment;
  crop: ContractCrop;
  year: number;
}

type StoredContract = EditableFuturesContractFragment | FuturesContractFragment;

/** Adds a futures contract, or changes or deletes the given one. */
export const FuturesContractForm = ({ contract, crop, year }: FuturesContractFormProps) => {
  const form = useRecordForm({
    onSaved: () => leaveContract({ crop, isEdited: Boolean(contract), kind: "futures", year }),
    record: contract,
    requests: futuresContractRequests,
    schema: FuturesContractSchema,
    toValues: (stored?: StoredContract) => ({
      contractDate: stored?.contractDate ?? toLocalDay(new Date()),
      contractPrice: stored?.contractPrice ?? null,
      contractStatus: stored?.contractStatus ?? "OPEN",
      contractSubtype: stored?.contractSubtype ?? null,
      enabled: stored?.enabled,
      expirationDate: stored?.expirationDate ?? null,
      marketedCropId: crop.id,
      notes: stored?.notes ?? "",
      quantity: stored?.quantity ?? null,
      settlementPrice: stored?.settlementPrice ?? null,
      underlying: stored?.underlying ? { symbol: stored.underlying.symbol } : null,
    }),
  });
  const values = form.watch();
  const measured = { marketedCrop: crop, quantityUnit: contract?.quantityUnit };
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
          unit={<ContractUnit contract={measured} />}
        />
      }
      year={year}
    >
      <TypeFields
        contractType="FuturesContract"
        crop={crop}
        readDays={({ futuresExpirationDate }) => ({ expirationDate: futuresExpirationDate })}
      />
      <StatusField />
      <DayField label="Expiration date" name="expirationDate" />
      <DayField label="Booked date" name="contractDate" />
      <QuantityField isWhole suffix={<ContractUnit contract={measured} />} />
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
