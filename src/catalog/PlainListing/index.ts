export { PlainListing, type PlainListingProps } from "./PlainListing";
