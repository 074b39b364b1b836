import { sendChange } from "@/lib/ajax";
import { SentryInfoError } from "@/lib/errors/SentryInfoError";

class ZenthraConsentError extends SentryInfoError {
  override name = "ZenthraConsentError";
}

interface ConsentAnswer {
  consentDecision: boolean;
  /** From the link of the request, which the server knows it by. */
  token: string;
}

/** Tells the server whether the advisors may see the farm. Fails with the server's reason, if it gives one. */
export const handleZenthraConsentSubmit = async ({
  consentDecision,
  token,
}: ConsentAnswer): Promise<void> => {
  const response = await sendChange("/v2.0/users/zenthra_plus/consent", {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({ token, consent: consentDecision }),
    cache: "no-store",
  });
  if (response.ok) return;
  const { message } = Object(await response.json().catch(() => undefined));
  throw new ZenthraConsentError(message, { cause: { response } });
};
