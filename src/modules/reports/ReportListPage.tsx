/*
 * Lists the reports as links, each with its description beside it. The list is a component of its
 * own inside the access gate, so its reading belongs to what the gate guards and starts only when
 * the gate draws it.
 */
import { getReportDefinitions } from "@/collection/graphql/reports";
import { useReading } from "@/collection/graphql/useReading";
import { AccessGate } from "@/components/access";
import { Button } from "@/components/ro-ru/button";
import { Borders, Spacing } from "@/components/ro-ru/constants";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { Col, Row } from "@/components/ro-ru/grid";
import { Container, Header } from "@/components/ro-ru/page";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { addressOf } from "@/lib/addressOf";
import { ReportError } from "./preview/ReportError";

const { report } = kitStyleSheet.create({
  report: { borderBottom: Borders.regular, padding: `${Spacing.regular} 0` },
});

const ReportList = () => {
  // Loading and failure are dealt with first, so the rows below are drawn from a finished reading.
  // After a failure, `readAgain` lets the user retry without leaving the page.
  const { data, hasFailed, isLoading, readAgain } = useReading(getReportDefinitions);
  if (isLoading) return <LoadingWrapper />;
  if (hasFailed) return <ReportError onRetry={readAgain} />;
  // Reports marked `beta` are left out of the list. The rest keep the order in which they were
  // read.
  return data?.definitions
    .filter(({ beta }) => !beta)
    .map(({ description, id, title }) => (
      <div key={id} className={kitStyleSheet.css(report)}>
        <Row middle>
          <Col md={4}>
            <Button color="primary" href={addressOf.report(id)} link>
              {title}
            </Button>
          </Col>
          <Col md={8}>{description}</Col>
        </Row>
      </div>
    ));
};

/** All reports that the farm can run. */
export const ReportListPage = () => (
  <Container>
    <Header title="Reports" />
    <AccessGate featureName="reports" permissionName="reports">
      <ReportList />
    </AccessGate>
  </Container>
);
