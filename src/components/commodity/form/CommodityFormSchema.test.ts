/*
 * Checks the form's schema field by field against the exact messages, then the two input schemas
 * that turn form values into what is sent. Each case starts from one valid commodity and changes a
 * few fields, so a message can only come from that change. The order of the rules matters as well,
 * because only a field's first message is compared.
 */
import { expect, it } from "vitest";
import { ValidationError } from "yup";
import { CommodityFormSchema } from "./CommodityFormSchema";
import type { CommodityFormValues } from "./CommodityFormValues";
import { CreateCommodityInputSchema } from "./CreateCommodityInputSchema";
import { UpdateCommodityInputSchema } from "./UpdateCommodityInputSchema";

/**
 * Valid as it stands, with numbers as strings, the way fields hold them while typing. Cases lean
 * on its floor of 2 and ceiling of 10.
 */
const soybeans: CommodityFormValues = {
  ...{ abbr: "S", bushelSize: "1", color: "yellow", dryMoisture: null, name: "Soybeans" },
  ...{ gddTbase: "2", gddTceil: "10", seedUnitType: "COUNT", defaultYieldUnit: "BUSHEL" },
  ...{ defaultSeedApplyUnit: "SEED_10K", defaultSeedPurchaseUnit: "SEED_10K" },
};
/**
 * Stands for what the provider passes in: the names of the other commodities and the units on
 * offer.
 */
const context = {
  existingCommodityNames: ["Corn"],
  seedUnits: ["SEED_10K"],
  yieldUnits: ["BUSHEL", "POUND"],
};

/** The first message of each wrong field. */
const findMessages = (changes: CommodityFormValues) => {
  // A change to undefined replaces the value too, which is how a case empties a field.
  const values = { ...soybeans, ...changes };
  const messages: Record<string, string> = {};
  // Each field is validated on its own but with all the values at hand, since the floor and the
  // ceiling are compared with each other.
  for (const field of Object.keys(CommodityFormSchema.fields)) {
    try {
      CommodityFormSchema.validateSyncAt(field, values, { abortEarly: false, context });
    } catch (error) {
      // An error that isn't about validation is noted as text, so that it fails the comparison
      // instead of passing unseen.
      messages[field] = ValidationError.isError(error) ? (error.errors[0] ?? "") : String(error);
    }
  }
  const isValid = CommodityFormSchema.isValidSync(values, { context });
  // Validating the whole must agree with the single fields: valid exactly if none of them has a
  // message.
  expect(isValid).toBe(Object.keys(messages).length === 0);
  return messages;
};

// Limits are tried from both sides: a floor of "9" passes below the ceiling of 10, while "10" is
// wrong at both fields, as they mustn't be equal.
it.each<[CommodityFormValues, Record<string, string>]>([
  [{}, {}],
  [{ name: " " }, { name: "Commodity name is required" }],
  [{ name: " corn " }, { name: "Commodity name is already in use" }],
  [{ abbr: " " }, { abbr: "Abbreviation is required" }],
  [{ abbr: "A C" }, { abbr: "Abbreviations can not contain spaces" }],
  [{ abbr: "CORN" }, { abbr: "Abbreviations must be 1 to 3 characters" }],
  [{ color: undefined }, { color: "Color is required" }],
  [{ color: "gray" }, { color: "Color is invalid" }],
  [{ gddTbase: undefined, gddTceil: null }, {}],
  [{ gddTceil: undefined }, {}],
  [{ gddTbase: undefined }, { gddTbase: "GDD floor is required when GDD ceiling is provided" }],
  [{ gddTbase: "-1" }, { gddTbase: "GDD floor must be greater than 0" }],
  [{ gddTbase: "1.1" }, { gddTbase: "GDD floor must be a whole number" }],
  [{ gddTbase: "9" }, {}],
  [
    { gddTbase: "10" },
    {
      gddTbase: "GDD floor must be less than GDD ceiling",
      gddTceil: "GDD ceiling must be more than GDD floor",
    },
  ],
  [
    { gddTbase: null, gddTceil: "-1" },
    {
      gddTbase: "GDD floor is required when GDD ceiling is provided",
      gddTceil: "GDD ceiling must be greater than 0",
    },
  ],
  [{ gddTceil: "10.5" }, { gddTceil: "GDD ceiling must be a whole number" }],
  [{ seedUnitType: undefined }, { seedUnitType: "Measure type is required" }],
  [{ seedUnitType: "VOLUME" }, { seedUnitType: "Measure type must be either Count or Weight" }],
  [{ defaultSeedApplyUnit: null, defaultSeedPurchaseUnit: "" }, {}],
  [
    { defaultSeedApplyUnit: "GRAM", defaultSeedPurchaseUnit: "GRAM" },
    {
      defaultSeedApplyUnit: "Default seed use unit is invalid",
      defaultSeedPurchaseUnit: "Default seed purchase unit is invalid",
    },
  ],
  [{ defaultYieldUnit: undefined }, { defaultYieldUnit: "Yield unit is required" }],
  [{ defaultYieldUnit: "PILE" }, { defaultYieldUnit: "Default yield unit is invalid" }],
  [{ bushelSize: null }, { bushelSize: "Bushel weight is a required field" }],
  [{ bushelSize: "-" }, { bushelSize: "Bushel weight is required" }],
  [{ bushelSize: "0" }, { bushelSize: "Bushel weight must be greater than 0" }],
  [{ bushelSize: "1.1" }, { bushelSize: "Bushel weight must be an integer" }],
  [{ dryMoisture: 0 }, {}],
  [{ dryMoisture: "1.2" }, {}],
  [{ dryMoisture: "-1" }, { dryMoisture: "Dry moisture must be greater than or equal to 0" }],
  [{ dryMoisture: "101" }, { dryMoisture: "Dry moisture must be less than or equal to 100" }],
  [
    { dryMoisture: "1.12" },
    { dryMoisture: "Dry moisture can only have a maximum of one decimal place" },
  ],
])("with %j says %j", (changes, messages) => {
  expect(findMessages(changes)).toEqual(messages);
});

// Casting makes numbers of strings, trims the name and adds `isArchived`. A ceiling that was never
// given stays out, while a null moisture stays null.
it("casts what was typed into what the server takes", () => {
  const { gddTceil, ...withoutCeiling } = soybeans;
  const typed = { ...withoutCeiling, name: " Soybeans ", bushelSize: "56" };
  // Has fields that a stored commodity brings along. Of these only the id may remain for an
  // update; the strict comparison fails if another slips through.
  const stored = { ...typed, id: 5, isUsed: true, marketSymbol: "ZS", __typename: "Commodity" };
  const expected = { ...withoutCeiling, bushelSize: 56, gddTbase: 2, isArchived: false };
  expect(CreateCommodityInputSchema.cast(typed)).toStrictEqual(expected);
  expect(UpdateCommodityInputSchema.cast(stored)).toStrictEqual({ ...expected, id: 5 });
  // Text that isn't a number has to throw rather than be sent as NaN.
  expect(() => CreateCommodityInputSchema.cast({ ...typed, bushelSize: "many" })).toThrow();
});
