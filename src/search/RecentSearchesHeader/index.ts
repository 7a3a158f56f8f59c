export { RecentSearchesHeader } from "./RecentSearchesHeader";
