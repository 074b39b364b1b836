import { type ReactNode, Suspense } from "react";
import { ErrorBoundary, LoadingPlaceholder } from "@/components/ro-ru/feedback";
import { styleVars } from "@/components/ro-ru/screen";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { narrow } from "@/components/ro-ru/styles/mediaQueries";
import { useDeprecationNotice } from "./useDeprecationNotice";

const styles = kitStyleSheet.create({
  // The doubled selector wins over any other inset.
  main: {
    display: "flex",
    flexDirection: "column",
    alignItems: "flex-start",
    justifyContent: "flex-start",
    "&&": {
      paddingLeft: styleVars.mainMenuWidth_desktop,
      [narrow]: { paddingLeft: 0, paddingBottom: styleVars.header_height },
      "@media print": { padding: 0 },
    },
  },
  page: { width: "100%", height: "100%" },
});

interface ContentContainerProps {
  children?: ReactNode;
  /** Stands above the page. */
  notice?: ReactNode;
}

/** The frame of every page, clear of the menus. It shows that a page is loading, or has failed. */
export const ContentContainer = ({ children, notice }: ContentContainerProps) => {
  useDeprecationNotice();
  const { css } = kitStyleSheet;
  return (
    <ErrorBoundary resetKey={children}>
      <main id="main" className={`new-navigation ${css(styles.main)}`}>
        {notice}
        <div className={css(styles.page)}>
          <Suspense fallback={<LoadingPlaceholder />}>
            {children ?? <LoadingPlaceholder />}
          </Suspense>
        </div>
      </main>
    </ErrorBoundary>
  );
};
