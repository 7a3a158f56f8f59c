export { HeaderNudgesScreen as default } from "./HeaderNudgesScreen";
