export { ZURPlayerScreen as default, type ZURPlayerScreenProps } from "./ZURPlayerScreen";
