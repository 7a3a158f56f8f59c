export { ItemCarouselModule } from "./ItemCarouselModule";
