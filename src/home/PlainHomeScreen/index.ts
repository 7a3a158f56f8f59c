export { PlainHomeScreen as default } from "./PlainHomeScreen";
