export { ZURGameScreen as default, type ZURGameScreenProps } from "./ZURGameScreen";
