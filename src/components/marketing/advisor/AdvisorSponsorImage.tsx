import { useZuvuAdvisorConfig } from "@/collection/graphql/advisor";

/** The logos of the programmes that have one, by their ids. */
const logos = new Map([
  ["BRANTWICK", "/images/advisor/providers/zenthra_plus/logo.svg"],
  ["ORVANTA", "/images/advisor/providers/orvanta/logo.svg"],
]);

/** Who sponsors the farm, where a partner programme does. */
export const AdvisorSponsorImage = () => {
  const { id, isEnabled, programName } = useZuvuAdvisorConfig().data;
  const logo = logos.get(id);
  return isEnabled && logo ? <img alt={programName} height={40} src={logo} /> : null;
};
