import { boolean, object, string } from "yup";

/** In the order in which the form speaks of what is wrong. */
export const OstrandEnrollmentFormSchema = object({
  name: string().required("Please supply a Zuvu Name"),
  firstName: string().required("First Name is required"),
  lastName: string().required("Last Name is required"),
  postalCode: string()
    .min(5, "Zuvu zip code must be at least 5 characters")
    .required("Zuvu zip code is required"),
  checked: boolean().isTrue("Permission must be checked"),
  advisor_email: string().required("Confirm your Ostrand advisor"),
});
