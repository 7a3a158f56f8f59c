export {
  ImageGalleryScreen,
  ImageGalleryScreen as default,
  type ImageGalleryScreenProps,
} from "./ImageGalleryScreen";
