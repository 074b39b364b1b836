import { ReadingView } from "@/components/ro-ru/feedback";
import { JointRetry } from "@/components/warning-banner";
import { addressOf } from "@/lib/addressOf";
import { InputGroup } from "./InputGroup";
import { InputItem } from "./InputItem";
import { ProductRecipeList } from "./ProductRecipeList";
import { useOwnProducts } from "./useOwnProducts";

/** Water is the same on every farm. */
const groups = [
  { title: "Custom Fertilizers", type: "fertilizer", typename: "FertilizerProduct" },
  { title: "Custom Chemicals", type: "chemical", typename: "ChemicalProduct" },
  { title: "Custom Seeds", type: "seed", typename: "SeedProduct" },
];

/** The inputs that no catalogue knows, and what the farm mixes. */
export const Inputs = () => (
  <JointRetry>
    <ReadingView of={useOwnProducts()} subject="Your inputs">
      {(products) =>
        groups.map(({ title, type, typename }) => (
          <InputGroup addUrl={addressOf.newProduct(type)} key={type} title={title}>
            {products
              .filter(({ __typename }) => __typename === typename)
              .map(({ id, name, shortDescription }) => (
                <InputItem
                  href={addressOf.productEditor(id)}
                  key={id}
                  sub={shortDescription}
                  title={name}
                />
              ))}
          </InputGroup>
        ))
      }
    </ReadingView>
    <ProductRecipeList />
  </JointRetry>
);
