import type { ContractStatus } from "@/collection/graphql/generated";
import { toLocalDay } from "@/lib/toLocalDay";

interface StoredContract<Subtype> {
  contractDate?: string | null;
  contractStatus?: ContractStatus | null;
  contractSubtype?: Subtype | null;
  enabled?: boolean;
  notes?: string | null;
  underlying?: { symbol: string } | null;
}

/** What the forms of all contracts hold otherwise than the record, and what a new contract starts with. */
export const readContract = <Subtype>(
  crop: { id: number },
  stored: StoredContract<Subtype> = {},
) => ({
  contractDate: stored.contractDate ?? toLocalDay(new Date()),
  contractStatus: stored.contractStatus ?? "OPEN",
  contractSubtype: stored.contractSubtype ?? null,
  enabled: stored.enabled,
  marketedCropId: crop.id,
  notes: stored.notes ?? "",
  underlying: stored.underlying ? { symbol: stored.underlying.symbol } : null,
});
