import { marketingClient } from "@/collection/graphql/clients";
import { GET_FIELD_CROPS } from "@/collection/graphql/fieldCrops";
import { Button } from "@/components/ro-ru/button";
import { useAsyncFn } from "@/hooks/useAsyncFn";

const readAgain = async () => {
  await marketingClient.refetchQueries({ include: [GET_FIELD_CROPS] });
};

/** Says why nothing can be saved yet: the fields may grow the crop already. */
export const UnreadCrops = ({ year }: { year: number }) => {
  const [{ loading }, retry] = useAsyncFn(readAgain);
  return (
    <>
      The crops of {year} could not be loaded.{" "}
      <Button color="primary" link loading={loading} onClick={retry} size="rg">
        Try again
      </Button>
    </>
  );
};
