export { InstantHomeScreen as default } from "./InstantHomeScreen";
