export { ProductOffer, type ProductOfferProps } from "./ProductOffer";
