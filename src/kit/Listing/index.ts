export { Listing, type ListingProps } from "./Listing";
