export { ProductRating, type ProductRatingProps } from "./ProductRating";
