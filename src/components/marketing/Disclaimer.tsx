/*
 * Draws a footer from fixed wording, three addresses out of the market data settings and the
 * current time. It takes no properties and keeps no state, so a page can place it anywhere without
 * preparing anything. The links all open in a new window and leave the page with the figures as it
 * is.
 */
import dayjs from "dayjs";
import { UIColors } from "@/components/ro-ru/colors";
import { Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { Icon } from "@/components/ro-ru/icon";
import { Link } from "@/components/ro-ru/link";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { marketDataSettings } from "@/lib/settings";

const styles = kitStyleSheet.create({
  notice: {
    marginTop: Spacing.xxxlarge,
    paddingTop: Spacing.regular,
    borderTop: Borders.regular,
    color: UIColors.quiet,
    fontSize: Typography.sizes.sm,
  },
  row: { display: "flex", justifyContent: "space-between", gap: Spacing.regular },
  help: { display: "flex", alignItems: "center", gap: Spacing.xxsmall },
  helpIcon: { width: Spacing.regular },
  logo: { display: "block", width: 100, margin: `${Spacing.small} 0` },
});

/**
 * Spread into every link here. The rel value keeps the opened page from reaching back to this
 * window and from being told where the visitor came from.
 */
const newWindow = { target: "_blank", rel: "noopener noreferrer" };

/** The foot of pages with market figures: their age, help, and where they come from. */
export const Disclaimer = () => {
  const { css } = kitStyleSheet;
  const { helpUrl, vendorUrl, termsUrl } = marketDataSettings;
  const now = dayjs();
  return (
    <footer className={css(styles.notice)}>
      <div className={css(styles.row)}>
        <span>Mark-to-market current as of {now.format("h:mm a")}</span>
        <Link href={helpUrl} {...newWindow} className={css(styles.help)}>
          <Icon icon="help" className={css(styles.helpIcon)} />
          Help
        </Link>
      </div>
      <img
        src="/images/marketing/cmegroup-logo-2x.png"
        alt="CME Group"
        className={css(styles.logo)}
      />
      <p>
        All{" "}
        <Link href={vendorUrl} {...newWindow}>
          market data
        </Link>{" "}
        is provided by Barchart Market Data Solutions. Futures are delayed at least 10 minutes.
        Information is provided "as is" and solely for informational purposes, not for trading
        purposes or advice. To see all exchange delays and terms of use, please see{" "}
        <Link href={termsUrl} {...newWindow}>
          disclaimer
        </Link>
        . Copyright {now.year()}.
      </p>
    </footer>
  );
};
