export {
  SearchImageCropScreen,
  SearchImageCropScreen as default,
  type SearchImageCropScreenProps,
} from "./SearchImageCropScreen";
