export { Button } from "./button";
export * as constants from "./constants";
export { Input } from "./input";
export { Link } from "./link";
