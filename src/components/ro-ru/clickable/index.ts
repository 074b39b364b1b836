export {
  clickArea,
  clickable,
  clickableRow,
  clickOnEnter,
  isOwnClick,
  keepEvent,
  withOwnClicks,
} from "./clickable";
