export { HelpScreen as default, type HelpScreenProps } from "./HelpScreen";
