export { InstantSearchScreen as default } from "./InstantSearchScreen";
