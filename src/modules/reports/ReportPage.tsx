/*
 * Reads one report's definition, then lets the user set filters and draws the preview from them.
 * The sidebar passes its entries to `load`, which stores them and brings the preview into sight;
 * from there they go to the table, the download links and the year printed on paper. Until the
 * first load the preview asks for filters, while the links already work with the parameters' first
 * entries.
 */
import { useRef, useState } from "react";
import {
  getReportDefinition,
  type ReportDefinition,
  type ReportParameter,
} from "@/collection/graphql/reports";
import { useReading } from "@/collection/graphql/useReading";
import { AccessGate } from "@/components/access";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { BlankSlate } from "@/components/ro-ru/display";
import { LoadingWrapper, Redirect } from "@/components/ro-ru/feedback";
import { Container, Content, ContentMain, ContentSidebar, Header } from "@/components/ro-ru/page";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { narrow } from "@/components/ro-ru/styles/mediaQueries";
import { useViewType } from "@/hooks/useViewType";
import { DownloadMenu } from "./DownloadMenu";
import { ReportSidebar } from "./parameters/ReportSidebar";
import { ReportError } from "./preview/ReportError";
import { ReportTable } from "./preview/ReportTable";
import { type Entry, getFirstEntries, withDefaults } from "./reportValues";

const styles = kitStyleSheet.create({
  screenOnly: { display: "contents", "@media print": { display: "none" } },
  paperOnly: {
    display: "none",
    fontSize: Typography.sizes.xl,
    // The header's controls are hidden there.
    "@media print": { display: "inline", visibility: "visible" },
  },
  preview: { scrollMarginTop: Spacing.regular },
  // So it can stand at the top of the window even while it loads, or when it is short.
  loaded: { [narrow]: { minHeight: "100vh" }, "@media print": { minHeight: 0 } },
});

const { css } = kitStyleSheet;

const ReadyState = ({ title }: { title: string }) => (
  <BlankSlate icon="reports" title={title}>
    <p>
      Please set filters for your report and then click the load report button to generate a
      preview.
    </p>
  </BlankSlate>
);

const Report = ({ definition }: { definition: ReportDefinition }) => {
  const { title } = definition;
  // Kept without a setter: the defaults are worked out once, when the report is first drawn, so a
  // later render doesn't hand the sidebar a new list.
  const [parameters] = useState<ReportParameter[]>(() => withDefaults(definition.parameters));
  /** Of the last load. A new list runs the report again, whether it says the same or not. */
  const [loaded, setLoaded] = useState<Entry[]>();
  const preview = useRef<HTMLDivElement>(null);
  const isBelowFilters = useViewType() === "mobile";
  // Scrolls only when the start of the preview may be out of sight: on a phone, where the filters
  // stand above it, or when it has passed the top of the window. On a wide screen a top of -120
  // scrolls, and one of 300 stays put. The optional call covers surroundings without
  // `scrollIntoView`, such as jsdom.
  const goToStart = () => {
    const { current: start } = preview;
    if (start && (isBelowFilters || start.getBoundingClientRect().top < 0)) {
      start.scrollIntoView?.();
    }
  };
  const load = (entries: Entry[]) => {
    setLoaded(entries);
    // Setting the state doesn't change the page at once. Waiting for the next frame lets the
    // `loaded` style give the preview its height before its place is measured.
    requestAnimationFrame(goToStart);
  };
  // A `Map` made from undefined is empty, so no year is printed before the first load.
  return (
    <>
      <Header backLink="#reports" title={title}>
        <DownloadMenu definition={definition} entries={loaded ?? getFirstEntries(parameters)} />
        <span className={css(styles.paperOnly)}>{new Map(loaded).get("year")}</span>
      </Header>
      <Content>
        <div className={css(styles.screenOnly)}>
          <ContentSidebar>
            <ReportSidebar
              columns={definition.columns}
              onDataSourceChange={load}
              parameters={parameters}
            />
          </ContentSidebar>
        </div>
        <ContentMain>
          <div ref={preview} className={css(styles.preview, loaded && styles.loaded)}>
            {loaded ? (
              <ReportTable definition={definition} entries={loaded} />
            ) : (
              <ReadyState title={title} />
            )}
          </div>
        </ContentMain>
      </Content>
    </>
  );
};

const StoredReport = ({ id }: { id: string }) => {
  const { data, isLoading, isUnknown, readAgain } = useReading(getReportDefinition, {
    // What it offers to choose may have changed.
    fetchPolicy: "network-only",
    variables: { id },
  });
  // The list has all that the user may run.
  if (isUnknown) return <Redirect to="reports" />;
  // The loader and the report don't exclude each other: data that is already there stays drawn
  // while it is read again. The error needs both to be absent.
  return (
    <Container>
      {isLoading && <LoadingWrapper />}
      {data && <Report definition={data.definition} />}
      {!isLoading && !data && <ReportError onRetry={readAgain} />}
    </Container>
  );
};

/** One report: its filters, its preview and its files. */
export const ReportPage = ({ id }: { id: string }) => (
  <AccessGate featureName="reports" permissionName="reports" title="Reports">
    <StoredReport id={id} />
  </AccessGate>
);
