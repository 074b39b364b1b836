/*
 * Lists a field's agreements, each as a link followed by its summary and expiry. The outer
 * component checks the permission, and the inner one does the reading.
 */
import { useAgreements } from "@/collection/graphql/agreements";
import { AgreementRowSubtype } from "@/components/agreement";
import { FailedDetail } from "@/components/field/detail";
import { Button } from "@/components/ro-ru/button";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { usePermissions } from "@/hooks";
import { addressOf } from "@/lib/addressOf";
import { formatDate } from "@/lib/format";

const { heading } = kitStyleSheet.create({
  heading: { fontSize: Typography.sizes.mn, marginBottom: 0, marginTop: Spacing.large },
});

const AgreementList = ({ fieldId }: { fieldId: number }) => {
  const { data, hasFailed, readAgain } = useAgreements([fieldId]);
  // Without data and without a failure, or with an empty list, even the heading is left out. A
  // failure keeps the heading above its message.
  if (!hasFailed && !data?.agreements.length) return null;
  return (
    <>
      <h3 className={kitStyleSheet.css(heading)}>AGREEMENTS</h3>
      {hasFailed && <FailedDetail onRetry={readAgain} subject="The agreements" />}
      {data?.agreements.map((agreement) => {
        const { agreementSummary, id, maturityDate } = agreement;
        // Without a maturityDate this is falsy and is filtered out below, so that no stray " · "
        // is left in the line.
        const expiry = maturityDate && `Expires on ${formatDate(maturityDate)}`;
        return (
          <p key={id}>
            <Button color="primary" href={addressOf.agreement(id)} link size="lg">
              <AgreementRowSubtype agreement={agreement} />
            </Button>
            {" - "}
            {[agreementSummary, expiry].filter(Boolean).join(" · ")}
          </p>
        );
      })}
    </>
  );
};

/** The leases, loans and revenues on a field's land, for people who may know. */
export const FieldAgreements = ({ fieldId }: { fieldId: number }) => {
  const { canRead } = usePermissions();
  // Hooks can't be called under a condition, so the list is a component of its own: without the
  // right it isn't mounted, and its useAgreements isn't called.
  return canRead("agreements") ? <AgreementList fieldId={fieldId} /> : null;
};
