export { StaticImage, type StaticImageProps } from "./StaticImage";
