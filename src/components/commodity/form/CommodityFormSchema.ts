/*
 * Casts and validates what the commodity form holds, with yup. Text rules trim before they check,
 * and amounts turn typed text into numbers first. The two GDD limits are checked against each
 * other by reading the sibling's value, so an edit of one can change the verdict on the other.
 * Names and units are compared with lists in the validation context, which the caller has to
 * supply.
 */
import { boolean, number, object, ref, string, type TestContext } from "yup";
import { CropsColorPalette } from "@/components/ro-ru/colors";
import { countDecimals } from "@/lib/decimal";
import { nanTransform } from "@/lib/validation";

/** An emptied field has no value, and is not a number that can't be read. */
const amount = () => number().transform(nanTransform);

/**
 * Zero counts as given, so a ceiling of 0 still makes the floor required.
 */
const isGiven = (value: unknown) => value !== null && value !== undefined;

/** The other limit, which the form may still hold as text. */
const readLimit = (value: unknown) => amount().nullable().cast(value, { assert: false });

/**
 * Compares without regard to case, so "corn" is refused when "Corn" is known. A missing name
 * passes here and is left to the required rule. The caller must keep the edited commodity's own
 * name out of the list, or that name is refused too.
 */
const isNewName = (name: string | undefined, { options }: TestContext) => {
  // Without a context or a list no name counts as taken.
  const { existingCommodityNames = [] }: { existingCommodityNames?: string[] } =
    options.context ?? {};
  return !existingCommodityNames.some((known) => known.toLowerCase() === name?.toLowerCase());
};

const floor = amount()
  .nullable()
  .typeError("GDD floor must be a number")
  .test(
    "required-by-ceiling",
    "GDD floor is required when GDD ceiling is provided",
    (value, { parent }) => isGiven(value) || !isGiven(readLimit(parent.gddTceil)),
  )
  .integer("GDD floor must be a whole number")
  .moreThan(0, "GDD floor must be greater than 0")
  .test("below-ceiling", "GDD floor must be less than GDD ceiling", (value, { parent }) => {
    const ceiling = readLimit(parent.gddTceil);
    // The comparison is negated so that a limit that reads as NaN passes here and is left to its
    // own type error. Floor 50 with ceiling 50 fails, since 50 >= 50; floor 50 with ceiling 86
    // passes.
    return !isGiven(value) || !isGiven(ceiling) || !(Number(value) >= Number(ceiling));
  });

const ceiling = amount()
  .nullable()
  .typeError("GDD ceiling must be a number")
  .integer("GDD ceiling must be a whole number")
  .test("above-floor", "", (value, { createError, parent }) => {
    const limit = readLimit(parent.gddTbase);
    // Without a floor the ceiling is measured against 0: a ceiling of 0 fails, while 86 passes
    // here and the floor's own test reports the missing floor.
    if (!isGiven(value) || !(Number(value) <= Number(limit ?? 0))) return true;
    return createError({
      message: isGiven(limit)
        ? "GDD ceiling must be more than GDD floor"
        : "GDD ceiling must be greater than 0",
    });
  });

/** A unit that the seeds of the chosen measure type can have, or none. */
const seedUnit = (message: string) =>
  string()
    .nullable()
    .transform((unit: string | null) => unit || null)
    .inArray(ref("$seedUnits"), message);

/** The context holds the names and units that count as known. */
export const CommodityFormSchema = object({
  id: number().integer(),
  name: string()
    .trim()
    .required("Commodity name is required")
    .test("new-name", "Commodity name is already in use", isNewName),
  abbr: string()
    .trim()
    .required("Abbreviation is required")
    .max(3, "Abbreviations must be 1 to 3 characters")
    .matches(/^\S*$/, "Abbreviations can not contain spaces"),
  color: string()
    .required("Color is required")
    .inArray(Object.keys(CropsColorPalette), "Color is invalid"),
  gddTbase: floor,
  gddTceil: ceiling,
  isArchived: boolean().default(false),
  seedUnitType: string()
    .required("Measure type is required")
    .inArray(["COUNT", "WEIGHT"], "Measure type must be either Count or Weight"),
  defaultSeedApplyUnit: seedUnit("Default seed use unit is invalid"),
  defaultSeedPurchaseUnit: seedUnit("Default seed purchase unit is invalid"),
  defaultYieldUnit: string()
    .required("Yield unit is required")
    .inArray(ref("$yieldUnits"), "Default yield unit is invalid"),
  bushelSize: amount()
    .label("Bushel weight")
    .typeError("Bushel weight is required")
    .required()
    .moreThan(0)
    .integer(),
  dryMoisture: amount()
    .nullable()
    .label("Dry moisture")
    .typeError("Dry moisture must be a number")
    .min(0)
    .max(100)
    .test(
      "one-decimal",
      "Dry moisture can only have a maximum of one decimal place",
      (value) => !isGiven(value) || countDecimals(Number(value)) <= 1,
    ),
});
