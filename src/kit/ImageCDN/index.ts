export { ImageCDN, type ImageCDNProps } from "./ImageCDN";
