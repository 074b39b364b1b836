import { cx } from "@emotion/css";
import { Borders, Mixins, Spacing } from "@/components/ro-ru/constants";
import { useHeldStill } from "@/components/ro-ru/form/useHeldStill";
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

interface ModalBodyProps extends ModalPartProps {
  /** Nothing can be changed while it is on its way. A `Form` inside need not know it as well. */
  isSaving?: boolean;
}

/** The main section of a modal. */
export const ModalBody = ({ children, className, isSaving = false, ...props }: ModalBodyProps) => {
  const still = useHeldStill(isSaving);
  return (
    <ModalPart
      {...props}
      inert={still.inert}
      className={cx(className, still.className)}
      look={body}
    >
      <Grid>
        <Row>
          <Col>{children}</Col>
        </Row>
      </Grid>
    </ModalPart>
  );
};
