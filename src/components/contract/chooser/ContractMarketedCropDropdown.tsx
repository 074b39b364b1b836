/*
 * Lists the marketed crops that fit the contract's commodity and crop year, grouped by commodity.
 * The value is only a crop's id; the crop itself is looked up in the list that was read. When the
 * commodity or year changes so that the chosen crop no longer fits, an effect reports null to the
 * owner, which holds the value.
 */
import { groupBy, orderBy, sortBy } from "lodash-es";
import { useEffect, useEffectEvent } from "react";
import type { FormatOptionLabelMeta } from "react-select";
import type { AllMarketedCropsQuery } from "@/collection/graphql/generated";
import { GET_ALL_MARKETED_CROPS } from "@/collection/graphql/marketing";
import { useReading } from "@/collection/graphql/useReading";
import { getRetryProps, type ValueFieldProps } from "@/components/chooser";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { Chooser } from "@/components/ro-ru/picker";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

type Crop = NonNullable<AllMarketedCropsQuery["marketedCrops"]>[number];

interface ContractMarketedCropDropdownProps
  extends Omit<ValueFieldProps<number>, "isOptionDisabled"> {
  /** The contract's own, which its crop must share. */
  commodityId?: number | null;
  /**
   * Null or undefined sets no limit, as with the commodity.
   */
  cropYear?: number | null;
}

const { year } = kitStyleSheet.create({
  year: { marginLeft: Spacing.xxsmall, fontSize: Typography.sizes.sm },
});

/**
 * Groups by id rather than name, so two commodities of the same name stay apart. Within a group
 * the latest year comes first, then names run from A to Z; the groups are sorted by their label.
 */
const groupCrops = (crops: readonly Crop[]) => {
  const groups = Object.values(groupBy(crops, ({ commodity }) => commodity.id)).map((ofOne) => ({
    label: ofOne[0]?.commodity.name ?? "",
    options: orderBy(ofOne, ["year", "name"], ["desc", "asc"]),
  }));
  return sortBy(groups, "label");
};

const drawCrop = (crop: Crop, { context, selectValue }: FormatOptionLabelMeta<Crop>) => {
  // The closed field shows the name alone; the year is added in the menu only.
  if (context === "value") return crop.name;
  const isChosen = selectValue.some(({ id }) => id === crop.id);
  return (
    <>
      {crop.name}
      <span
        className={kitStyleSheet.css(year, { color: isChosen ? UIColors.white : UIColors.medium })}
      >
        {crop.year}
      </span>
    </>
  );
};

/** Chooses a plan for the contract's grain. One that doesn't fit the contract any more is dropped. */
export const ContractMarketedCropDropdown = ({
  commodityId,
  cropYear,
  disabled,
  id,
  onChange,
  value,
  ...props
}: ContractMarketedCropDropdownProps) => {
  const { data, hasFailed, isLoading, readAgain } = useReading(GET_ALL_MARKETED_CROPS);
  const marketedCrops = data?.marketedCrops ?? [];
  const fits = (crop: Crop) =>
    (!commodityId || crop.commodity.id === commodityId) && (!cropYear || crop.year === cropYear);
  // Searched among all crops, not just the fitting ones, or a crop that stopped fitting would
  // never be found and dropped.
  const chosen = marketedCrops.find((crop) => crop.id === value) ?? null;

  // A value whose crop isn't in the list, for instance while it loads, is not dropped.
  const isDropped = chosen !== null && !fits(chosen);
  // Calls the latest `onChange` without making it a dependency, so a new callback on each render
  // doesn't run the effect again.
  const drop = useEffectEvent(() => onChange(null));
  // With a 2024 crop chosen, a change of the crop year to 2025 turns `isDropped` true and reports
  // null once. When the owner clears the value, the flag falls back to false.
  useEffect(() => {
    if (isDropped) drop();
  }, [isDropped]);

  return (
    <Chooser
      {...props}
      {...getRetryProps({ hasFailed, readAgain })}
      formatOptionLabel={drawCrop}
      getOptionLabel={(crop) => `${crop.name} ${crop.year}`}
      getOptionValue={(crop) => String(crop.id)}
      inputId={id}
      isClearable
      isDisabled={disabled}
      isLoading={isLoading}
      noOptionsMessage={() => "No marketed crops"}
      onChange={(crop) => onChange(crop ? crop.id : null)}
      options={groupCrops(marketedCrops.filter(fits))}
      value={chosen}
    />
  );
};
