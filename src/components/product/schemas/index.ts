export { ActivityInputInputSchema as ActivityInputSchema } from "@/collection/graphql/activities";
export { IngredientSchema } from "@/collection/graphql/recipes";
export { PurchaseInputSchema } from "./PurchaseInputSchema";
