export { ConfigScreen as default } from "./ConfigScreen";
