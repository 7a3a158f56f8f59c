export {
  HeaderImageButton,
  HeaderImageButton as default,
  type HeaderImageButtonProps,
} from "./HeaderImageButton";
