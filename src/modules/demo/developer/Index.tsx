/*
 * Puts the developer demos on one page, with a chooser on top and the chosen demo below. The tab
 * comes in as a prop and is looked up in a fixed list. Choosing another one sets no state here but
 * navigates to a new address, so the page depends on getting the new tab back as its prop. The
 * release flag decides first whether anything is drawn.
 */
import type { ComponentType } from "react";
import { Spacing } from "@/components/ro-ru/constants";
import { Redirect } from "@/components/ro-ru/feedback";
import { Link } from "@/components/ro-ru/link";
import { Container, Content, ContentMain, Header } from "@/components/ro-ru/page";
import { Chooser } from "@/components/ro-ru/picker";
import { useReleaseFeature } from "@/hooks";
import { History } from "@/lib/history";
import { EditProductDemo } from "./choosers/EditProductDemo";
import { PurchaseFormsDemo } from "./choosers/PurchaseFormsDemo";
import { DebugInfo } from "./DebugInfo";
import { Flags } from "./Flags";
import { IconDemo } from "./IconDemo";
import { MobilePluginsDemo } from "./MobilePluginsDemo";
import { SentryTestDemo } from "./SentryTestDemo";
import { SessionTestDemo } from "./SessionTestDemo";

/** A blank place for experiments. */
const ScratchPage = () => <h2>Scratch page</h2>;

interface DemoTab {
  /** Stands in the address. */
  value: string;
  label: string;
  Content: ComponentType;
}

/**
 * Each value goes into the address as it is, without encoding, and the lookup takes the first
 * match. New values must therefore be unique and free of characters with a meaning in a query,
 * such as "&".
 */
const tabs: DemoTab[] = [
  { value: "scratch", label: "Scratch page", Content: ScratchPage },
  { value: "session", label: "ZUVU-8493 session test", Content: SessionTestDemo },
  { value: "debugInfo", label: "Debug info", Content: DebugInfo },
  { value: "sentry", label: "Sentry", Content: SentryTestDemo },
  { value: "mobilePlugins", label: "Mobile Plugins", Content: MobilePluginsDemo },
  { value: "flags", label: "Flags", Content: Flags },
  { value: "icons", label: "Icons", Content: IconDemo },
  { value: "purchaseForms", label: "Purchase forms", Content: PurchaseFormsDemo },
  { value: "editProduct", label: "Product chooser", Content: EditProductDemo },
];

/** The makers' tools, for users with the release flag "debug". */
export const Index = ({ tab = "scratch" }: { tab?: unknown }) => {
  // Object() makes an empty object of undefined or null, so taking the field cannot throw while
  // there is no flag; enabled is then undefined.
  const { enabled } = Object(useReleaseFeature("debug"));
  // An unknown tab finds no entry: the chooser then gets null and the space below it stays empty.
  const current = tabs.find(({ value }) => value === tab);

  // Only an explicit false leads away. An undecided flag draws nothing and keeps the address, so
  // the page can still appear there if the flag turns true later.
  if (enabled === false) return <Redirect to="fields" />;
  if (enabled !== true) return null;
  return (
    <Container>
      <Header title="Demo Page">
        <Link href="#demo/kit">UI kit</Link>
      </Header>
      <Content>
        <ContentMain fullWidth>
          <Chooser<DemoTab>
            aria-label="Tab"
            onChange={(chosen) =>
              chosen && History.navigate(`demo?tab=${chosen.value}`, { trigger: true })
            }
            options={tabs}
            value={current ?? null}
          />
          <div style={{ marginTop: Spacing.medium }}>{current && <current.Content />}</div>
        </ContentMain>
      </Content>
    </Container>
  );
};
Index.screenName = "Demo Page";
