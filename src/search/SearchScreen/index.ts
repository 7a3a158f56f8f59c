export { SearchScreen, SearchScreen as default } from "./SearchScreen";
