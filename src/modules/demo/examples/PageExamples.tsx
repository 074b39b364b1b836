/*
 * Shows the parts that a page is laid out with: the page frame, panes, rows, columns and the grid.
 * It has no state, and the grey boxes only make visible where the layout puts its children.
 */
import { GreyColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { Col, Row } from "@/components/ro-ru/grid";
import {
  Cluster,
  Container,
  Content,
  ContentMain,
  ContentSidebar,
  Header,
  Pane,
  Stack,
} from "@/components/ro-ru/page";
import { Example } from "../gallery/Example";

/**
 * The shared look of a placeholder; its padding and background show the edges of the space that a
 * child gets.
 */
const box = { background: GreyColors.smoke95, padding: Spacing.small };
/**
 * These strings are used as prop names of Cluster below, so a new entry must be a prop that
 * Cluster knows. The constant assertion keeps them as literals.
 */
const spreads = ["start", "center", "end", "between", "around", "even"] as const;

/**
 * In the cluster example the computed key turns a name into a boolean prop: "between" becomes
 * between={true}, so each row shows one way of spreading. In the grid, the spans add up to twelve
 * per line: from sm two columns of 6 share a line while the third has span 0, and from lg three
 * columns of 4 do. Below sm the first two take 12 each and stand below each other. The pane's menu
 * entry has an empty handler, as it is there to show the menu only.
 */
export const PageExamples = () => (
  <>
    <Example title="Page" note="The side column is written first.">
      <Container>
        <Header title="Fields" />
        <Content>
          <ContentSidebar>Weather</ContentSidebar>
          <ContentMain>
            <div style={box}>List of fields</div>
          </ContentMain>
        </Content>
      </Container>
    </Example>
    <Example title="Pane">
      <Pane
        title="North farm"
        subtitle="3 fields · 412 acres"
        collapsible
        menuOptions={[{ label: "Rename group", onSelect: () => {} }]}
      >
        <div style={box}>Three fields</div>
      </Pane>
      <Pane title="Without indent and chevron" noIndent>
        <div style={box}>Two fields</div>
      </Pane>
    </Example>
    <Example title="Cluster" note="A row of items with even gaps.">
      <Stack>
        {spreads.map((spread) => (
          <Cluster key={spread} {...{ [spread]: true }}>
            <div style={box}>{spread}</div>
            <div style={box}>Corn</div>
            <div style={box}>Soybeans</div>
          </Cluster>
        ))}
      </Stack>
    </Example>
    <Example title="Stack" note="A column of items with even gaps.">
      <Stack space="0.5rem">
        <div style={box}>Corn</div>
        <div style={box}>Soybeans</div>
        <div style={box}>Wheat</div>
      </Stack>
    </Example>
    <Example title="Grid" note="Twelve columns; each span holds from its breakpoint upwards.">
      <Row>
        <Col xs={12} sm={6} lg={4}>
          <div style={box}>12, from sm 6, from lg 4</div>
        </Col>
        <Col xs={12} sm={6} lg={4}>
          <div style={box}>12, from sm 6, from lg 4</div>
        </Col>
        <Col xs={0} lg={4}>
          <div style={box}>hidden, from lg 4</div>
        </Col>
      </Row>
    </Example>
  </>
);
