export { Link, type LinkProps } from "./Link";
export { type LinkClickOptions, useLinkClick } from "./useLinkClick";
