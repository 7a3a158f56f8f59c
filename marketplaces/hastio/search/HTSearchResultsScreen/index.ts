export type { HTSearchResultsScreenProps } from "./HTSearchResultsScreen";
export { HTSearchResultsScreen as default } from "./HTSearchResultsScreen";
