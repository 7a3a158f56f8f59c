export { HTImage, type HTImageProps } from "./HTImage";
