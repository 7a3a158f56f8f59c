export { MapThumbnailHeader } from "./MapThumbnailHeader";
