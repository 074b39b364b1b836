import { marketingClient } from "@/collection/graphql/clients";
import { getBasicFieldsData } from "@/collection/graphql/fields";
import { LoadingFailure } from "@/components/ro-ru/feedback";
import { Container } from "@/components/ro-ru/page";

const readAgain = () => marketingClient.refetchQueries({ include: [getBasicFieldsData] });

/** Says that the fields could not be read. */
export const FieldsFailure = () => (
  <LoadingFailure onRetry={readAgain} title="Your fields could not be loaded" />
);

/** Says so in place of a whole page. */
export const FieldsFailurePage = () => (
  <Container>
    <FieldsFailure />
  </Container>
);
