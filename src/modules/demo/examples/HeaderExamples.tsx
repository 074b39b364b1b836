/*
 * Shows the page header with controls, a way back, left-aligned children and a compact form,
 * followed by a header made of a trail of links. All of it is static, and the links lead back to
 * this section of the gallery so that trying them does not leave it.
 */
import { Button, LeftButton } from "@/components/ro-ru/button";
import { BreadCrumbHeader, Header } from "@/components/ro-ru/header";
import { Example } from "../gallery/Example";

/**
 * The last entry has neither link nor enabled flag, as it names the place where the user already
 * is.
 */
const trail = [
  { label: "Equipment", link: "#demo/kit?section=header", enabled: true },
  { label: "Tractors", link: "#demo/kit?section=header", enabled: true },
  { label: "Old Blue" },
];

export const HeaderExamples = () => (
  <>
    <Example title="Title and controls">
      <Header title="Fields" description={["12 fields", "1,204 acres"]}>
        <LeftButton>Import</LeftButton>
        <Button color="primary">Add field</Button>
      </Header>
    </Example>
    <Example title="Way back, and a long title">
      <Header
        title="North 40 between the creek and the old railway line"
        backLink="#demo/kit?section=header"
      />
    </Example>
    <Example title="Controls at the left, no rule">
      <Header title="Loads" alignChildrenLeft noBorder>
        <Button link color="primary">
          Print
        </Button>
      </Header>
    </Example>
    <Example title="Compact">
      <Header title="Rain" description="last 24 hours" mobile>
        <Button icon="settings" title="Settings" />
      </Header>
    </Example>
    <Example title="Trail">
      <BreadCrumbHeader links={trail}>
        <Button color="primary">Edit</Button>
      </BreadCrumbHeader>
    </Example>
  </>
);
