import { boolean, number, object, string } from "yup";

/** A person as the people settings write one. Casting keeps only what is listed. */
export const LegacyPersonSchema = object({
  created: string(),
  email: string().label("Email").trim().email().required(),
  enabled: boolean(),
  enterpriseId: number(),
  firstName: string().label("First Name").trim().required().min(1),
  icon: string().label("Icon").nullable(),
  id: number(),
  isArchived: boolean(),
  isFinancial: boolean(),
  landingPage: string().nullable().default(null),
  lastName: string().label("Last Name").trim().required().min(1),
  name: string(),
  notes: string().label("Notes").nullable().default(null),
  phone: string().label("Phone").trim().required().min(10),
  role: string().label("Role").oneOf(["admin", "contributor", "manager", "no_access"]),
  updated: string(),
});
