export { InstantCartScreen as default } from "./InstantCartScreen";
