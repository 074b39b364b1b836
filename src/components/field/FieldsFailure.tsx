import { marketingClient } from "@/collection/graphql/clients";
import { getBasicFieldsData } from "@/collection/graphql/fields";
import { LoadingFailure } from "@/components/ro-ru/feedback";

const readAgain = () => marketingClient.refetchQueries({ include: [getBasicFieldsData] });

/** Says that the fields could not be read. */
export const FieldsFailure = () => (
  <LoadingFailure onRetry={readAgain} title="Your fields could not be loaded" />
);
