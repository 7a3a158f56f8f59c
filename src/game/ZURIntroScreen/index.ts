export { ZURIntroScreen as default } from "./ZURIntroScreen";
