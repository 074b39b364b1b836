import { number, object, string, type TestContext } from "yup";
import type {
  ActivityOperationalCostRate,
  ActivityTypeCategory,
  ActivityTypeFragment,
} from "@/collection/graphql/generated";
import { nanTransform } from "@/lib/validation";

const REQUIRED = "This field is required";

/** Archived kinds keep their names: the work that has them is found by these. */
const isNewName = (name: string | undefined, { options }: TestContext) => {
  const { others = [] }: { others?: ActivityTypeFragment[] } = options.context ?? {};
  return !others.some((other) => other.name.toLowerCase() === name?.toLowerCase());
};

/** The context holds the farm's other kinds of work. */
export const activityTypeSchema = object({
  name: string()
    .label("Name")
    .matches(/\S/, REQUIRED)
    .test("new-name", "This activity name already exists", isNewName)
    .required(REQUIRED),
  category: string<ActivityTypeCategory>().label("Category").required(REQUIRED),
  operationalCost: number()
    .label("Operational cost")
    .transform(nanTransform)
    .nullable()
    .default(null)
    .min(0, "Enter a positive value"),
  operationalCostRate: string<ActivityOperationalCostRate>().required(),
});
