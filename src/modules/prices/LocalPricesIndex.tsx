/*
 * Lays out the market prices page: a header, two tabs and the view that the props ask for. No
 * state is held here, as a change of tab writes a new address instead of switching the view
 * itself. The header stands outside the access gate, while the tabs, the prices and the disclaimer
 * stand inside it.
 */
import { AccessGate } from "@/components/access";
import { Disclaimer } from "@/components/marketing";
import { Spacing } from "@/components/ro-ru/constants";
import { Tab, Tabs } from "@/components/ro-ru/display";
import { Container, Content, ContentMain, Header } from "@/components/ro-ru/page";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useWindow } from "@/hooks";
import { FuturesContractDetailContainer } from "./contract/FuturesContractDetailContainer";
import { LocalBids } from "./local/LocalBids";
import { FuturesPricesContainer } from "./quotes/FuturesPricesContainer";

/** What the page shows: all futures or one of them, all buyers around the farm or one of them. */
export type PricesView =
  | { view: "FUTURES" }
  | { view: "FUTURES_CONTRACT"; symbol: string }
  | { view: "LOCAL"; buyerId?: number };

const { tabs } = kitStyleSheet.create({ tabs: { marginBottom: Spacing.large } });

/**
 * The view field tells the three shapes apart. After two checks only FUTURES_CONTRACT is left,
 * which is why symbol can be read in the last line; a new view needs a check of its own before it.
 */
const drawView = (shown: PricesView) => {
  if (shown.view === "FUTURES") return <FuturesPricesContainer />;
  if (shown.view === "LOCAL") return <LocalBids buyerId={shown.buyerId} />;
  return <FuturesContractDetailContainer symbol={shown.symbol} />;
};

/** What the farm's grain is worth, at the exchange and around the corner. */
export const LocalPricesIndex = (shown: PricesView) => {
  const { location } = useWindow();
  // A single contract has no tab of its own, so every view but LOCAL marks the futures tab.
  return (
    <Container>
      <Header noBorder title="Market Prices" />
      <AccessGate featureName="market_prices" permissionName="market_prices">
        <Tabs
          className={kitStyleSheet.css(tabs)}
          onChange={(tab) => {
            // The tab values double as parts of the address: "LOCAL" leads to #prices/local.
            // Renaming a value changes where its tab leads.
            location.hash = `#prices/${tab.toLowerCase()}`;
          }}
          size="large"
          value={shown.view === "LOCAL" ? "LOCAL" : "FUTURES"}
        >
          <Tab value="FUTURES">Futures Prices</Tab>
          <Tab value="LOCAL">Local Prices</Tab>
        </Tabs>
        <Content>
          <ContentMain fullWidth>
            {drawView(shown)}
            <Disclaimer />
          </ContentMain>
        </Content>
      </AccessGate>
    </Container>
  );
};
