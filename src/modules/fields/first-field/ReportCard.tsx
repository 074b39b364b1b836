import type { ReactNode } from "react";
import { FailedDetail } from "@/components/field/detail";
import { UIColors } from "@/components/ro-ru/colors";
import { Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { Card, CardHeader } from "@/components/ro-ru/display";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface ReportCardProps {
  title: string;
  /** Where the figures come from. */
  source?: string;
  /** Stands at the right of the title. */
  aside?: ReactNode;
  isLoading: boolean;
  /** The content could not be read: this asks for it again. */
  onRetry?: () => unknown;
  /** Stands in place of the content when there is none. */
  emptyText?: string | false;
  children: ReactNode;
}

const styles = kitStyleSheet.create({
  card: { boxShadow: `0 1px 3px ${UIColors.shadowOne}`, height: "100%" },
  header: {
    borderBottom: Borders.regular,
    gap: `${Spacing.xsmall} ${Spacing.regular}`,
    display: "flex",
    justifyContent: "space-between",
    marginBottom: Spacing.regular,
    paddingBottom: Spacing.regular,
    "@media (max-width: 30rem)": { flexDirection: "column" },
  },
  title: { fontSize: "inherit", margin: 0 },
  note: {
    color: UIColors.quiet,
    fontSize: Typography.sizes.rg,
    fontWeight: Typography.weights.regular,
    margin: 0,
  },
});

/** One of the things that are known of a field. */
export const ReportCard = ({
  title,
  source,
  aside,
  isLoading,
  onRetry,
  emptyText,
  children,
}: ReportCardProps) => {
  const { css } = kitStyleSheet;
  const drawContent = () => {
    if (onRetry) return <FailedDetail onRetry={onRetry} subject={title} />;
    return emptyText ? <p className={css(styles.note)}>{emptyText}</p> : children;
  };
  return (
    <Card className={css(styles.card)}>
      <CardHeader className={css(styles.header)}>
        <div>
          <h2 className={css(styles.title)}>{title}</h2>
          {source && <p className={css(styles.note)}>{source}</p>}
        </div>
        {aside}
      </CardHeader>
      <LoadingWrapper isLoading={isLoading}>{drawContent()}</LoadingWrapper>
    </Card>
  );
};
