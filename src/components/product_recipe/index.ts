export { RecipeChooser, type RecipeWithProducts } from "./RecipeChooser";
