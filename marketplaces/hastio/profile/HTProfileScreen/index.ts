export { HTProfileScreen as default } from "./HTProfileScreen";
