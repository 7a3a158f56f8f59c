export { ZURErrorScreen as default, type ZURErrorScreenProps } from "./ZURErrorScreen";
