export { SilentNotificationScreen as default } from "./SilentNotificationScreen";
