/*
 * Checks and converts the details of a farm before they are sent. Every field may be null or left
 * out.
 */
import { number, object, string } from "yup";

/**
 * A null or missing `state` becomes an empty string, which `prepareEnterpriseRequests` turns back
 * into null. Texts such as "1 200" are cast to numbers before the acreage is checked.
 */
export const UpdateEnterpriseInputSchema = object({
  acreage: number()
    .nullable()
    .typeError("Acreage must be a number")
    .positive("Acreage must be a positive number")
    .integer("Acreage must be a whole number"),
  address: string().nullable().max(100, "Address must be less than 100 characters"),
  address2: string().nullable().max(100, "Address must be less than 100 characters"),
  city: string().nullable().max(100, "City must be less than 100 characters"),
  country: string().nullable().max(2),
  name: string().nullable().max(100, "Zuvu Name must be less than 100 characters"),
  phone: string().nullable().max(100, "Phone number must be less than 100 characters"),
  postalCode: string().nullable().max(10, "Zipcode must be less than 10 characters"),
  state: string()
    .transform((state) => state ?? "")
    .default("")
    .max(2),
});
