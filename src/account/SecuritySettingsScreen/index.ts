export { SecuritySettingsScreen as default } from "./SecuritySettingsScreen";
