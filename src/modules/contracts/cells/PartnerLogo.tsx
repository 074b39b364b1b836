import type { MinimalCashContractFragment } from "@/collection/graphql/generated";
import { IconContainer } from "@/components/ro-ru/icon";

interface PartnerLogoProps {
  contract: Pick<MinimalCashContractFragment, "dataSource">;
}

/** Marks a contract that came from its buyer. */
export const PartnerLogo = ({ contract }: PartnerLogoProps) =>
  contract.dataSource === "PARTNER" && <IconContainer icon="graindelLogo" size="large" />;
