export { BannerContent, type BannerContentProps } from "./BannerContent";
