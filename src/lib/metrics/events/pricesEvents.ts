/*
 * Declares the carousel scroll event, which tells the button clicked.
 */
import { eventFactory } from "../eventFactory";

export const FUTURES_COMMODITY_SCROLL = eventFactory(
  "Futures Prices Commodity Select: Carousel Scroll",
  { dynamic: ["button_clicked"] },
);
