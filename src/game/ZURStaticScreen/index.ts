export { ZURStaticScreen as default, type ZURStaticScreenProps } from "./ZURStaticScreen";
