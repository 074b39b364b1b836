/*
 * Draws one sponsor's fixed legal text, or nothing at all. The advisor configuration decides
 * whether it appears, and the caller's class decides how it looks.
 */
import { useZuvuAdvisorConfig } from "@/collection/graphql/advisor";

/** The sponsor's legal notice, where it has one. */
export const AdvisorDisclaimer = ({ className }: { className?: string }) => {
  const { id, isEnabled } = useZuvuAdvisorConfig().data;
  // Both conditions must hold: the sponsor with this id gets no notice while its programme is
  // switched off, and an enabled programme with another id gets none either.
  if (!isEnabled || id !== "BRANTWICK") return null;
  return (
    <p className={className}>
      This information, including any news or commentary, is provided for informational purposes,
      and is subject to change without notice. Information may be derived from sources that are
      believed to be reliable, but we cannot give any assurance or guarantee as to its accuracy or
      completeness. All information is provided on an “as is” basis. No warranty is made with regard
      to the information or results obtained by its use. You assume all risks of its use. Neither
      Brantwick, Incorporated nor any of its affiliates shall be liable for any damages or loss in
      connection with your use of, or reliance upon, the information. Past performance is no
      guarantee of future results.
    </p>
  );
};
