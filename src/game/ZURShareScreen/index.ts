export { ZURShareScreen as default, type ZURShareScreenProps } from "./ZURShareScreen";
