export {
  ImageUploadOptionsScreen as default,
  type ImageUploadOptionsScreenProps,
} from "./ImageUploadOptionsScreen";
