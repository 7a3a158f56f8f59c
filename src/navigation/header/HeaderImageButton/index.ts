export { HeaderImageButton, HeaderImageButton as default } from "./HeaderImageButton";
