import { Children, type ReactNode, useState } from "react";
import { Button } from "@/components/ro-ru/button";
import { CropBadge } from "@/components/ro-ru/crop-badge";
import { Card } from "@/components/ro-ru/display";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useViewType } from "@/hooks/useViewType";
import { SummaryTable } from "../table/SummaryTable";
import { cardStyles as styles } from "./cardStyles";

const { css } = kitStyleSheet;

/** A headline figure of a card. */
export interface Metric {
  caption: string;
  /** In the card's header. */
  figure: ReactNode;
  /** In the table that takes its place on a phone; the same unless given. */
  phoneFigure?: ReactNode;
}

interface SummaryCardProps {
  /** The colour of the stripe. */
  color: string;
  /** Stands in small letters above the name. */
  subtext: ReactNode;
  name: string;
  metrics: Metric[];
  /** The parts that can be folded away. */
  children: ReactNode;
  /** Whether the parts show at first. */
  showDetails?: boolean;
}

const MetricsDesktop = ({ metrics }: { metrics: Metric[] }) => (
  <div className={css(styles.metricContainer)}>
    {metrics.map(({ caption, figure }) => (
      <div key={caption} className={css(styles.boldVerticalStack)}>
        <span className={css(styles.cropSummaryHeaderNumber)}>{figure}</span>
        <span className={css(styles.cropSummaryHeaderSubtext)}>{caption}</span>
      </div>
    ))}
  </div>
);

const MetricsMobile = ({ metrics }: { metrics: Metric[] }) => (
  <SummaryTable
    data={metrics.map(({ caption, figure, phoneFigure = figure }) => ({
      id: caption,
      label: caption,
      values: [phoneFigure],
    }))}
  />
);

/** A card of profit and loss: its name and headline figures, and below them parts that fold away. */
export const SummaryCard = ({
  children,
  color,
  metrics,
  name,
  showDetails = true,
  subtext,
}: SummaryCardProps) => {
  const [isExpanded, setExpanded] = useState(showDetails);
  const isPhone = useViewType() === "mobile";
  const part = css(styles.cropSummaryCard);
  return (
    <section aria-label={name}>
      <Card className={part}>
        <div className={css(styles.header)}>
          <CropBadge color={color} stripe />
          <div className={css(styles.boldVerticalStack, styles.name)}>
            <span className={css(styles.cropSummaryHeaderSubtext)}>{subtext}</span>
            <h2 className={css(styles.cropSummaryHeaderName)}>{name}</h2>
          </div>
          {!isPhone && <MetricsDesktop metrics={metrics} />}
          <Button
            aria-expanded={isExpanded}
            aria-label={isExpanded ? "Collapse" : "Expand"}
            className={css(styles.toggleButton)}
            color="white"
            icon={isExpanded ? "collapse" : "expand"}
            onClick={() => setExpanded(!isExpanded)}
          />
        </div>
      </Card>
      {isPhone && (
        <Card className={part}>
          <MetricsMobile metrics={metrics} />
        </Card>
      )}
      {isExpanded &&
        Children.toArray(children).map((content, position) => (
          <Card key={position} className={part}>
            {content}
          </Card>
        ))}
    </section>
  );
};
