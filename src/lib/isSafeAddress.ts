/**
 * Whether an address from outside may stand in a link: "javascript:" and "data:" would run what
 * they carry. The page's own addresses always may.
 */
export const isSafeAddress = (address: string, schemes = ["http:", "https:"]): boolean => {
  const page = window.location;
  if (!URL.canParse(address, page.href)) return false;
  const { host, protocol } = new URL(address, page.href);
  return schemes.includes(protocol) || (protocol === page.protocol && host === page.host);
};
