/*
 * The resolved content that EmptyView passes to whichever marketplace look draws it.
 */
import type { ImageSource } from "../Image";

export interface LookProps {
  title?: string;
  message?: string;
  buttonText?: string;
  buttonAction?: () => void;
  image?: () => ImageSource;
  buttonAligned?: boolean;
}
