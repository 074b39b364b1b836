/*
 * Lets the user say who bears a ledger entry through three radio buttons bound to the form's
 * `allocateType`, with a crop chooser below the picked one where crops are needed. The two
 * wrappers for marketed and field crops read their own data, bring it into the same shape of id
 * and name, and leave the rest to `CropChooser`, which writes the ids into the form under the
 * given field name.
 */
import { upperFirst } from "lodash-es";
import { useYearFieldCrops } from "@/collection/graphql/fieldCrops";
import type { FinancialAccountAllocateType } from "@/collection/graphql/generated";
import { useAllMarketedCrops } from "@/collection/graphql/marketing";
import { Radio } from "@/components/ro-ru/choice";
import { ControlledFormGroup } from "@/components/ro-ru/form";
import type { SchemaForm } from "@/components/ro-ru/record-form";
import { CropChooser } from "./CropChooser";
import type { toEntryValues } from "./ledgerEntrySchema";

interface AllocationRowProps {
  cropYear: number;
  form: SchemaForm<ReturnType<typeof toEntryValues>>;
}

const choices: { label: string; value: FinancialAccountAllocateType }[] = [
  { label: "Entire business (overhead)", value: "UNALLOCATED" },
  { label: "Marketing crops", value: "COMMODITY_CROP" },
  { label: "Field crops", value: "FIELD_CROP" },
];

const MarketedCrops = ({ cropYear }: { cropYear: number }) => {
  // The default stands in until the crops have arrived, so that there is a list to map. What
  // remains of the result tells the chooser about loading and retrying.
  const { marketedCrops = [], ...reading } = useAllMarketedCrops({ year: cropYear });
  return (
    <CropChooser
      crops={marketedCrops.map(({ id, name }) => ({ id, name: upperFirst(name) }))}
      label="Marketing crops"
      name="allocateCommodityCrops"
      reading={reading}
    />
  );
};

const FieldCrops = ({ cropYear }: { cropYear: number }) => {
  const { crops, ...reading } = useYearFieldCrops(cropYear);
  return (
    <CropChooser
      crops={crops.map(({ commodity, field, id }) => ({
        id,
        name: `${upperFirst(field.name)} · ${commodity.name} ${cropYear}`,
      }))}
      label="Field crops"
      name="allocateFieldCrops"
      reading={reading}
    />
  );
};

/** Who bears the entry: the whole farm, or the crops that are chosen below. */
export const AllocationRow = ({ cropYear, form }: AllocationRowProps) => {
  // Empties both lists first and sets the type last, so that the validation it triggers sees the
  // emptied lists. Going from field crops with the ids 4 and 7 to the entire business leaves no
  // crop behind in the form.
  const choose = (allocation: FinancialAccountAllocateType) => {
    form.setValue("allocateCommodityCrops", []);
    form.setValue("allocateFieldCrops", []);
    form.setValue("allocateType", allocation, { shouldDirty: true, shouldValidate: true });
  };
  // Watching renders the row again when the type changes, which moves the radio mark and swaps the
  // chooser.
  const allocation = form.watch("allocateType");
  return (
    <ControlledFormGroup
      name="allocateType"
      optional={false}
      stretch
      render={({ field: { name } }) => (
        <div aria-label="Allocate to" role="radiogroup">
          {choices.map(({ label, value }) => (
            <div key={value}>
              <Radio
                checked={allocation === value}
                label={label}
                name={name}
                onChange={() => choose(value)}
                value={value}
              />
              {allocation === value && value === "COMMODITY_CROP" && (
                <MarketedCrops cropYear={cropYear} />
              )}
              {allocation === value && value === "FIELD_CROP" && <FieldCrops cropYear={cropYear} />}
            </div>
          ))}
        </div>
      )}
    />
  );
};
