export { MapThumbnail, type MapThumbnailProps } from "./MapThumbnail";
