export { HTLandingScreen as default } from "./HTLandingScreen";
