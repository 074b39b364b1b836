import { Col, Row } from "@/components/ro-ru/grid";
import { AspectSummary } from "./AspectSummary";

interface CropStatusSummaryProps {
  cropYear: number;
  fieldId: number;
}

/** The rain and the heat of a field in a crop year, side by side. */
export const CropStatusSummary = (props: CropStatusSummaryProps) => (
  <Row>
    <Col md={6}>
      <AspectSummary {...props} aspect="rainfall" />
    </Col>
    <Col md={6}>
      <AspectSummary {...props} aspect="gdd" />
    </Col>
  </Row>
);
