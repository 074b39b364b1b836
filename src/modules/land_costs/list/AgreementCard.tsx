/*
 * Draws one agreement as a card for narrow screens: its kind, then its number and summary, then
 * the maturity date and the count of its fields. It keeps no state and does not know where a press
 * leads.
 */
import type { AgreementFragment } from "@/collection/graphql/generated";
import { AgreementRowSubtype } from "@/components/agreement";
import { UIColors } from "@/components/ro-ru/colors";
import { Typography } from "@/components/ro-ru/constants";
import { Card } from "@/components/ro-ru/display";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { formatCount, formatDate } from "@/lib/format";

interface AgreementCardProps {
  agreement: AgreementFragment;
  /**
   * Given by the table, which opens the same page from a row, so both ways stay alike.
   */
  onClick: () => void;
}

const styles = kitStyleSheet.create({
  kind: { fontWeight: Typography.weights.medium },
  note: { color: UIColors.quiet, fontSize: Typography.sizes.mn },
});

/** An agreement on a phone. A press opens its page. */
export const AgreementCard = ({ agreement, onClick }: AgreementCardProps) => {
  const { agreementSummary, fields, id, maturityDate } = agreement;
  const { css } = kitStyleSheet;
  return (
    <Card onClick={onClick}>
      <div className={css(styles.kind)}>
        <AgreementRowSubtype agreement={agreement} />
      </div>
      <div>
        {id} · {agreementSummary}
      </div>
      <div className={css(styles.note)}>
        {formatDate(maturityDate)} · {formatCount(fields.length, "field")}
      </div>
    </Card>
  );
};
