export { ZURAccountScreen as default } from "./ZURAccountScreen";
