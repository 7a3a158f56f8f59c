export { type CarouselEvent, OtherShopCarousel, type OtherShopRow } from "./OtherShopCarousel";
