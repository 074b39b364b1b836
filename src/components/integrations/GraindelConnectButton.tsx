/*
 * Asks the server for the network's address when clicked and then goes there, through
 * `browserOpenUrl` in the native app and by navigating the window elsewhere. `useBusy` runs the
 * attempt and supplies the loading state. A failure is logged and told to the user, who stays on
 * the page.
 */
import type { MouseEvent } from "react";
import { Button, type ButtonProps } from "@/components/ro-ru/button";
import { useWindow } from "@/hooks";
import { useBusy } from "@/hooks/useBusy";
import { API_VERSION, fetchInTime } from "@/lib/ajax";
import { notify } from "@/lib/channel";
import { isSafeAddress } from "@/lib/isSafeAddress";
import { CONTRACT_CONNECT_CLICK } from "@/lib/metrics";
import { browserOpenUrl, isNative } from "@/mobile";

interface GraindelConnectButtonProps extends Omit<ButtonProps, "loading" | "onClick"> {
  /** Where the button stands. */
  source: "ContractsBanner" | "Integrations" | "MarketingCard";
}

/**
 * Gives an address that passed `isSafeAddress` or throws, be it for a failed status or for a `url`
 * that is missing or refused. The caller needs no check of its own.
 */
const readAddress = async (): Promise<string> => {
  const headers = { "Content-Type": "application/json" };
  const response = await fetchInTime(`/${API_VERSION}/integrations/graindel/url`, { headers });
  if (!response.ok) throw new Error(`The address of the grain network answered ${response.status}`);
  const { url }: { url?: unknown } = await response.json();
  if (typeof url === "string" && isSafeAddress(url)) return url;
  throw new Error("The grain network has no address");
};

/** Leads to the grain buyers' network, where the farm connects its account. */
export const GraindelConnectButton = ({ source, ...button }: GraindelConnectButtonProps) => {
  const { location } = useWindow();
  const [isOpening, run] = useBusy();

  const open = async () => {
    try {
      const address = await readAddress();
      if (isNative()) browserOpenUrl(address);
      else location.href = address;
    } catch (error) {
      console.error(error);
      notify("The Graindel network can't be reached. Please try again later.");
    }
  };
  // The click is tracked before the request, so it counts even if the address can't be read.
  // `open` handles its own errors, hence nothing waits for the run.
  const click = (event: MouseEvent<HTMLElement>) => {
    event.preventDefault();
    CONTRACT_CONNECT_CLICK.track({ source, variant: null });
    void run(open);
  };
  return <Button {...button} loading={isOpening} onClick={click} />;
};
