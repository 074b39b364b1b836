import { useYearFieldCrops } from "@/collection/graphql/fieldCrops";
import { Button } from "@/components/ro-ru/button";
import { useAsyncFn } from "@/hooks/useAsyncFn";

/** Says why nothing can be saved yet: the fields may grow the crop already. */
export const UnreadCrops = ({ year }: { year: number }) => {
  const { readAgain } = useYearFieldCrops(year);
  const [{ loading }, retry] = useAsyncFn(readAgain, [readAgain]);
  return (
    <>
      The crops of {year} could not be loaded.{" "}
      <Button color="primary" link loading={loading} onClick={retry} size="rg">
        Try again
      </Button>
    </>
  );
};
