export { InitMapScreen as default, type InitMapScreenProps } from "./InitMapScreen";
