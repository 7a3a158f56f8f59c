export { OfferNotes } from "./OfferNotes";
