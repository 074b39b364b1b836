import { Button } from "@/components/ro-ru/button";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface HeaderActionProps {
  children: string;
  onClick: () => void;
}

// Or the header grows, and the row's control stands lower than its neighbour's.
const styles = kitStyleSheet.create({ action: { lineHeight: "inherit" } });

/** A small action behind a row's label. */
export const HeaderAction = ({ children, onClick }: HeaderActionProps) => (
  <>
    {" · "}
    <Button
      className={kitStyleSheet.css(styles.action)}
      color="primary"
      link
      onClick={() => onClick()}
      size="mn"
    >
      {children}
    </Button>
  </>
);
