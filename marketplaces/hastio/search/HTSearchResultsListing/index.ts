export * from "./HTSearchResultsListing";
