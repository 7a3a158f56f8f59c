export { HeroOfferListModule } from "./HeroOfferListModule";
