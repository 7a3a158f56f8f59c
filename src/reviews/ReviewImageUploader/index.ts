export { ReviewImageUploader } from "./ReviewImageUploader";
export { uploadImagesAndGetSignedUrls } from "./uploadImagesAndGetSignedUrls";
