import { Borders, Mixins, Spacing } from "@/components/ro-ru/constants";
import { Col, Grid, Row } from "@/components/ro-ru/grid";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { ModalPart, type ModalPartProps } from "./ModalPart";

const { body } = kitStyleSheet.create({
  body: {
    position: "relative",
    minHeight: Mixins.toRem(100),
    padding: `${Spacing.medium} ${Spacing.xsmall}`,
    borderBottom: Borders.regular,
  },
});

/** The main section of a modal. */
export const ModalBody = ({ children, ...props }: ModalPartProps) => (
  <ModalPart {...props} look={body}>
    <Grid>
      <Row>
        <Col>{children}</Col>
      </Row>
    </Grid>
  </ModalPart>
);
