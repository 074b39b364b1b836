export { clickable, clickOnEnter, isOwnClick, keepEvent, withOwnClicks } from "./clickable";
