import { useQuery } from "@apollo/client/react";
import { type ReactNode, useState } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import { GET_COMMODITIES } from "@/collection/graphql/commodities";
import { useSchemaValidation } from "@/hooks";
import { CommodityFormSchema } from "./CommodityFormSchema";
import type { CommodityField, CommodityFormValues } from "./CommodityFormValues";
import { type GenericOption, useCommoditiesUnitsOptions } from "./useCommoditiesUnitsOptions";
import { CommodityFormContext } from "./useCommodityForm";
import { useCommoditySave } from "./useCommoditySave";
import { useStatefulValues } from "./useStatefulValues";

interface CommodityFormProviderProps {
  /** The commodity to edit; without one the form makes a new one. */
  commodityId?: number;
  children: ReactNode;
}

const valuesOf = (options: GenericOption[]) => options.map(({ value }) => value);

/** The commodity as it was when first found: a later refresh must not undo what has been typed. */
const useStoredCommodity = (commodityId?: number) => {
  const { data } = useQuery(GET_COMMODITIES, { client: marketingClient });
  const listed = data?.commodities.find(({ id }) => id === commodityId);
  const [stored, setStored] = useState(listed);
  if (!stored && listed) setStored(listed);

  const others = data?.commodities.filter(({ id }) => id !== commodityId) ?? [];
  const isMissing = commodityId !== undefined && !stored;
  return { loading: !data || isMissing, otherNames: others.map(({ name }) => name), stored };
};

interface CommodityFormStateProps extends ReturnType<typeof useStoredCommodity> {
  children: ReactNode;
  isNew: boolean;
}

const CommodityFormState = ({
  children,
  isNew,
  loading,
  otherNames,
  stored,
}: CommodityFormStateProps) => {
  const { values, mergeValues } = useStatefulValues<CommodityFormValues>(stored);
  const [touched, setTouched] = useState<ReadonlySet<CommodityField>>(new Set());
  const { getRefusal, giveUp, isSaving, save } = useCommoditySave(stored);
  const options = useCommoditiesUnitsOptions(values.seedUnitType);
  /** A try whose answer was lost may have stored the commodity, and its name with it. */
  const [sentName, setSentName] = useState<string>();
  const { errorsAtPath, isValid } = useSchemaValidation(CommodityFormSchema, values, {
    context: {
      existingCommodityNames: otherNames.filter((name) => name !== sentName),
      seedUnits: valuesOf(options.seedUnits),
      yieldUnits: valuesOf(options.yieldUnitOptions),
    },
  });

  const form = {
    ...options,
    errorFor: (field: CommodityField) =>
      (touched.has(field) && errorsAtPath(field)?.[0]) || getRefusal(field, values[field]) || null,
    giveUp,
    obstacleFor: (field: CommodityField) => errorsAtPath(field)?.[0],
    isNew,
    isSaving,
    isValid: !loading && isValid(),
    loading,
    mergeValues,
    save: () => {
      setSentName(values.name?.trim());
      return save(values);
    },
    touch: (field: CommodityField) => setTouched((before) => new Set(before).add(field)),
    values,
  };
  return <CommodityFormContext value={form}>{children}</CommodityFormContext>;
};

/** Keeps the state of the commodity form around it. */
export const CommodityFormProvider = ({ commodityId, children }: CommodityFormProviderProps) => {
  const commodity = useStoredCommodity(commodityId);
  return (
    // The form starts from the stored commodity, once that has come.
    <CommodityFormState {...commodity} key={commodity.stored?.id} isNew={commodityId === undefined}>
      {children}
    </CommodityFormState>
  );
};
