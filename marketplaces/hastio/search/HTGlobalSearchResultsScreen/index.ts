export type { HTGlobalSearchResultsScreenProps } from "./HTGlobalSearchResultsScreen";
export { HTGlobalSearchResultsScreen as default } from "./HTGlobalSearchResultsScreen";
