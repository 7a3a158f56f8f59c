export { DynamicTabScreen, DynamicTabScreen as default } from "./DynamicTabScreen";
