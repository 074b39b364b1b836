import { useEffect } from "react";
import { Button } from "@/components/ro-ru/button";
import { useBoolean, useWindow } from "@/hooks";
import { isNative } from "@/mobile";
import { getConnectUrl } from "./getConnectUrl";

interface ConnectButtonProps {
  integrationId: string;
  /** The phone app can't connect. */
  onUnsupported: () => void;
}

/** Leaves for the provider's page, on which the farm gives its consent. */
export const ConnectButton = ({ integrationId, onUnsupported }: ConnectButtonProps) => {
  const { location } = useWindow();
  const [isConnecting, { off: stopWaiting, on: wait }] = useBoolean();

  // The browser's "Back" shows the page as it was left.
  useEffect(() => {
    window.addEventListener("pageshow", stopWaiting);
    return () => window.removeEventListener("pageshow", stopWaiting);
  }, [stopWaiting]);

  const connect = () => {
    if (isNative()) return onUnsupported();
    wait();
    location.href = getConnectUrl(integrationId, location);
  };
  return (
    <Button color="primary" disabled={isConnecting} hollow onClick={connect}>
      {isConnecting ? "Connecting..." : "Connect"}
    </Button>
  );
};
