/*
 * Shows the components that present content: blank slate, card, definitions, figures, tabs and
 * controls that stay in view. Everything is fixed sample text except the tabs, whose selected
 * value is held in state. The buttons have no handlers, so they show placement only.
 */
import { useState } from "react";
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import {
  BlankSlate,
  Card,
  CardFooter,
  CardHeader,
  Definition,
  DefinitionList,
  FigureRow,
  PageSummary,
  ResponsiveFigure,
  StickyControls,
  Tab,
  Tabs,
  Well,
  WellDivider,
} from "@/components/ro-ru/display";
import { Example } from "../gallery/Example";

const TabsExample = () => {
  // The type is wider than the tabs need so that the setter can be passed straight to onChange.
  // The start value of 30 matches the Month tab. The disabled tab has the value 0, which is falsy
  // yet still a value, unlike undefined.
  const [days, setDays] = useState<string | number | undefined>(30);
  return (
    <Tabs value={days} onChange={setDays} size="medium">
      <Tab value={7}>Week</Tab>
      <Tab value={30}>Month</Tab>
      <Tab value={365}>Year</Tab>
      <Tab value={0} disabled>
        All
      </Tab>
    </Tabs>
  );
};

/**
 * The figures are literals and are not worked out from each other: 12 of 40 does not follow from
 * the 3 and 9 beside it. In the last example the large padding above the controls pushes them
 * down, so that scrolling can move their place out of view.
 */
export const DisplayExamples = () => (
  <>
    <Example title="Nothing to show">
      <BlankSlate icon="fields" title="No fields yet">
        <Button color="primary">Add your first field</Button>
      </BlankSlate>
    </Example>
    <Example title="Card">
      <Card>
        <CardHeader>North 40</CardHeader>
        Corn, planted on May 2
      </Card>
      <CardFooter>412 acres</CardFooter>
    </Example>
    <Example title="Facts" note="One without a value is left out.">
      <DefinitionList>
        <Definition term="Make">John Deere</Definition>
        <Definition term="Horsepower">410 hp</Definition>
        <Definition term="Notes" />
      </DefinitionList>
    </Example>
    <Example title="A figure and what it is">
      <FigureRow help="After all fees" label="Average price">
        $4.15
      </FigureRow>
    </Example>
    <Example title="Well">
      <Well>
        5,000 bushels
        <WellDivider />
        $4.15 a bushel
      </Well>
    </Example>
    <Example title="Tabs">
      <TabsExample />
    </Example>
    <Example title="Headline figures">
      <PageSummary>
        <ResponsiveFigure value={12} of={40} label="Activities" isPrimary />
        <ResponsiveFigure value={3} label="Overdue" />
        <ResponsiveFigure value={9} label="Planned" />
      </PageSummary>
    </Example>
    <Example
      title="Controls that stay in view"
      note="At the window's bottom while their place is out of view."
    >
      <div style={{ paddingTop: Spacing.xxxlarge }}>Scroll up and down</div>
      <StickyControls>
        <Button color="primary">Save note</Button>
      </StickyControls>
    </Example>
  </>
);
