export { Button, type ButtonProps } from "./Button";
export {
  type ButtonColor,
  type ButtonSize,
  buttonStyles,
  COLOR,
  getBtnClasses,
  getButtonColor,
  getButtonDisplay,
  getButtonSize,
  getSpinnerColor,
  iconSizes,
  SIZE,
} from "./buttonStyles";
