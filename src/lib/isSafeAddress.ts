import { readAddress } from "./readAddress";

/**
 * Whether an address from outside may stand in a link: "javascript:" and "data:" would run what
 * they carry. The page's own addresses always may.
 */
export const isSafeAddress = (address: string, schemes = ["http:", "https:"]): boolean => {
  const page = window.location;
  const target = readAddress(address, page.href);
  if (!target) return false;
  const { host, protocol } = target;
  return schemes.includes(protocol) || (protocol === page.protocol && host === page.host);
};
