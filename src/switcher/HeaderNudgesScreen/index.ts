export { HeaderNudgesScreen as default, type HeaderNudgesScreenProps } from "./HeaderNudgesScreen";
