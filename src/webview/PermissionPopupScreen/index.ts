export { PermissionPopupScreen as default } from "./PermissionPopupScreen";
