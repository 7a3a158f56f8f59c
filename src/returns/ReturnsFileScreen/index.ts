export { ReturnsFileScreen as default, type ReturnsFileScreenProps } from "./ReturnsFileScreen";
