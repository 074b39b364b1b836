/*
 * Shows widgets from the older ui folder: filters, a full window with a bar, a card, pages,
 * sliding content, a form row and spinners. Those that open, collapse or filter are driven by
 * state in the small components above the exported one; the rest stand there with fixed props. The
 * tour pages are written with their text only and take the position and the handlers as further
 * props.
 */
import { useState } from "react";
import { Button } from "@/components/ro-ru/button";
import { Cluster } from "@/components/ro-ru/page";
import { BottomBar } from "@/components/ui/bottom_bar";
import { Card } from "@/components/ui/card";
import { Collapsable } from "@/components/ui/collapsable";
import { ControlGroup } from "@/components/ui/form";
import { Fullscreen } from "@/components/ui/fullscreen";
import { LoadingSpinner } from "@/components/ui/loading";
import { type PageProps, Pager } from "@/components/ui/pager";
import { type FilterState, Sidebar } from "@/components/ui/sidebar";
import { Example } from "../gallery/Example";

const TourPage = ({ text, currentPage, totalPages, onBack, onNext }: TourPageProps) => (
  <Cluster>
    <Button onClick={onBack}>Back</Button>
    {`${text} (${currentPage} of ${totalPages})`}
    <Button color="primary" onClick={onNext}>
      Next
    </Button>
  </Cluster>
);
/**
 * The paging props are optional so that a page can be written with just its text inside Pager. A
 * page rendered without them would read "undefined of undefined".
 */
type TourPageProps = Partial<PageProps> & { text: string };

const SidebarExample = () => {
  // Null is the start without a chosen commodity. The whole filter object is replaced on a change,
  // so a change has to report a full FilterState and not only the part that differs.
  const [filterState, setFilterState] = useState<FilterState>({ commodity_id: null });
  return <Sidebar filterState={filterState} onChange={setFilterState} />;
};

const CollapsableExample = () => {
  // Starts collapsed, so the button first reads Show. The paragraph is passed in both states; the
  // collapse prop alone tells whether it shows.
  const [isCollapsed, setCollapsed] = useState(true);
  return (
    <>
      <Button onClick={() => setCollapsed(!isCollapsed)}>{isCollapsed ? "Show" : "Hide"}</Button>
      <Collapsable collapse={isCollapsed}>
        <p>Planted on May 4th, 32,000 seeds an acre.</p>
      </Collapsable>
    </>
  );
};

const FullscreenExample = () => {
  const [isOpen, setOpen] = useState(false);
  // Kept outside the full window, so the choice of bar outlives closing: change it to Save this
  // field, close and open again, and it still says so.
  const [hasShape, setShape] = useState(false);
  return (
    <>
      <Button onClick={() => setOpen(true)}>Open</Button>
      {isOpen && (
        <Fullscreen showBottomBar style={{ background: "#dfe6da", padding: 32 }}>
          <Button onClick={() => setOpen(false)}>Close</Button>{" "}
          <Button onClick={() => setShape(!hasShape)}>Change the bar</Button>
          <BottomBar style={{ textAlign: "center" }}>
            {hasShape ? <b key="save">Save this field</b> : <b key="draw">Draw a field</b>}
          </BottomBar>
        </Fullscreen>
      )}
    </>
  );
};

export const OlderWidgetExamples = () => (
  <>
    <Example title="Filters" note="On narrow screens a card that opens.">
      <SidebarExample />
    </Example>
    <Example title="Full window with a bar" note="The bar slides when its content becomes another.">
      <FullscreenExample />
    </Example>
    <Example title="Card">
      <Card className="border-caret-white caret-middle">Search for an address near the field</Card>
    </Example>
    <Example title="Pages, one after the other">
      <Pager>
        <TourPage text="Pictures from above" />
        <TourPage text="What the colours tell" />
      </Pager>
    </Example>
    <Example title="Sliding content">
      <CollapsableExample />
    </Example>
    <Example title="Form row with an icon">
      <ControlGroup label="date">
        <input id="date" type="date" />
      </ControlGroup>
    </Example>
    <Example title="Loading">
      <Cluster>
        <LoadingSpinner />
        <LoadingSpinner simple />
        <LoadingSpinner loading={false}>Loaded</LoadingSpinner>
      </Cluster>
    </Example>
  </>
);
