import type { ReactNode } from "react";
import { useZuvuAdvisorConfig } from "@/collection/graphql/advisor";
import { Spacing } from "@/components/ro-ru/constants";
import { Link } from "@/components/ro-ru/link";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface BrantwickCardBottomTextProps {
  /** The amount in words. */
  boldText: ReactNode;
  hasContracts: boolean;
  /** What is still to be sold; nothing when it is zero or less, or unknown. */
  recommendedAmountIncrease: number;
}

const { text } = kitStyleSheet.create({
  text: { margin: 0, paddingTop: Spacing.small, lineHeight: 1.4, textAlign: "center" },
});

/** What to do to follow the programme's recommendation. */
export const BrantwickCardBottomText = ({
  boldText,
  hasContracts,
  recommendedAmountIncrease,
}: BrantwickCardBottomTextProps) => {
  const { programName } = useZuvuAdvisorConfig().data;
  const className = kitStyleSheet.css(text);
  if (!(recommendedAmountIncrease > 0)) {
    return (
      <p className={className}>
        No action necessary to meet {programName} recommendations at this time.
      </p>
    );
  }
  return (
    <p className={className}>
      Sell <strong>{boldText}</strong>
      {hasContracts && (
        <>
          {" "}
          or assign this marketing crop to <Link href="#contracts">existing contract(s)</Link>
        </>
      )}{" "}
      to reach your recommended sold level and decrease your risk.
    </p>
  );
};
