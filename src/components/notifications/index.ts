export { NotificationControls } from "./NotificationControls";
export { NotificationList } from "./NotificationList";
export { NotificationMenu } from "./NotificationMenu";
export { NotificationPopoverContainer } from "./NotificationPopoverContainer";
