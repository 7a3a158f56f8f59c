export { PlaceholderHomeScreen as default } from "./PlaceholderHomeScreen";
