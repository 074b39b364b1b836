/*
 * Holds the yup rules that the tractor and implement forms are checked against, and the range of
 * years that their number fields share with them.
 */
import { boolean, type NumberSchema, number, object, string } from "yup";
import { nanTransform } from "@/lib/validation";
import {
  FERTILIZER,
  HARVESTER,
  OTHER,
  PLANTER,
  SPRAYER,
  TILLER,
  WAGON,
} from "../pictures/constants";

/** Machines may be bought a while before their model year begins. */
export const LAST_YEAR = new Date().getFullYear() + 2;
export const FIRST_YEAR = 1900;

/** An emptied entry is no value. */
const optionalNumber = (): NumberSchema<number | null | undefined> =>
  number().transform(nanTransform).nullable();

/**
 * Null passes; otherwise a whole number within both bounds is needed, so 1900 passes while 1899
 * and 1999.5 are refused. The upper bound is worked out once, when the module loads.
 */
const year = () => optionalNumber().integer().min(FIRST_YEAR).max(LAST_YEAR);

/**
 * Trimming comes before the required check, so a name of spaces alone is refused. Horsepower and
 * fuel capacity may be null, but 0 fails moreThan(0).
 */
export const tractorFormSchema = object({
  name: string().label("Name").trim().required("Tractor name is required"),
  make: string().label("Make").trim().default(""),
  model: string().label("Model").trim().default(""),
  horsepower: optionalNumber().label("Horsepower").moreThan(0).default(null),
  fuelCapacity: optionalNumber().label("Fuel capacity").moreThan(0).default(null),
  year: year().label("Year").default(null),
  isRented: boolean().nullable().default(null),
  icon: string().label("Icon").nullable().default(null),
  notes: string().label("Notes").trim().default(""),
});

/**
 * An id outside this list fails validation, even when the select offers it.
 */
const implementTypeIds = [FERTILIZER, HARVESTER, OTHER, PLANTER, SPRAYER, TILLER, WAGON];

/**
 * Null notes become an empty text.
 */
export const implementFormSchema = object({
  name: string().label("Name").trim().required(),
  implementTypeId: number()
    .label("Type")
    .oneOf(implementTypeIds)
    .required("Implement type is required"),
  manufactureYear: year().label("Manufacture year"),
  isRented: boolean().label("Ownership").nullable(),
  icon: string().label("Icon").nullable(),
  notes: string()
    .label("Notes")
    .trim()
    .transform((notes) => notes ?? "")
    .nullable(),
});
