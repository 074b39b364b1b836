export { clickable, isOwnClick, keepEvent, withOwnClicks } from "./clickable";
