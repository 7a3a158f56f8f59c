export { InstantAccountScreen as default } from "./InstantAccountScreen";
