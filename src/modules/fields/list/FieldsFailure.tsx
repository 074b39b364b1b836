import { marketingClient } from "@/collection/graphql/clients";
import { getBasicFieldsData } from "@/collection/graphql/fields";
import { Button } from "@/components/ro-ru/button";
import { BlankSlate } from "@/components/ro-ru/display";
import { useAsyncFn } from "@/hooks/useAsyncFn";

const readAgain = () => marketingClient.refetchQueries({ include: [getBasicFieldsData] });

/** Says that the fields could not be read, so that nobody takes the farm for empty. */
export const FieldsFailure = () => {
  const [{ loading }, retry] = useAsyncFn(async () => {
    await readAgain();
  });
  return (
    <BlankSlate icon="error" title="Your fields could not be loaded">
      <p>Please check your connection and try again.</p>
      <Button color="primary" loading={loading} size="lg" onClick={retry}>
        Try again
      </Button>
    </BlankSlate>
  );
};
