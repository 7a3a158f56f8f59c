export { InstantProfileScreen as default } from "./InstantProfileScreen";
