export { ImageSlider } from "./ImageSlider";
