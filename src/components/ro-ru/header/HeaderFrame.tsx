import { Children, type ReactNode, useContext } from "react";
import { Col, Row } from "@/components/ro-ru/grid";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { HeaderToolbarContext } from "./HeaderToolbarContext";
import { headerStyles } from "./headerStyles";

export type HeaderFrameProps = {
  /** The page's controls, at the right of the heading. */
  children?: ReactNode;
  /** No rule under the header. */
  noBorder?: boolean;
  /** The controls stand next to the heading. */
  alignChildrenLeft?: boolean;
  /** The compact form for phone pages. */
  mobile?: boolean;
  /** On narrow screens the controls take the whole width. */
  fullWidth?: boolean;
};

/** What all page headers share: heading, controls and toolbar in a row over a rule. */
export const HeaderFrame = ({
  heading,
  children,
  noBorder = false,
  alignChildrenLeft = false,
  mobile = false,
  fullWidth = false,
}: HeaderFrameProps & { heading: ReactNode }) => {
  const Toolbar = useContext(HeaderToolbarContext);
  const { css } = kitStyleSheet;
  const hasToolbarRule = Children.toArray(children).length > 0 && !alignChildrenLeft;

  return (
    <Row className={css(headerStyles.headerContainer)}>
      <Col>
        <div
          className={css(
            headerStyles.headerBorder,
            noBorder && headerStyles.noBorder,
            mobile && headerStyles.noPaddingBottom,
          )}
        >
          <div className={css(headerStyles.headerContent, mobile && headerStyles.inlineChildren)}>
            {heading}
            <div
              className={css(
                headerStyles.headerChildren,
                alignChildrenLeft && headerStyles.headerChildren_alignLeft,
                fullWidth && headerStyles.headerChildren_fullWidth,
              )}
            >
              {children}
            </div>
          </div>
          {Toolbar && (
            <div
              className={css(
                headerStyles.toolbarContainer,
                !hasToolbarRule && headerStyles.toolbarContainer_noChildren,
              )}
            >
              <Toolbar />
            </div>
          )}
        </div>
      </Col>
    </Row>
  );
};
