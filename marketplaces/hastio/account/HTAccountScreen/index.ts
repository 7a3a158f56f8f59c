export { HTAccountScreen as default } from "./HTAccountScreen";
