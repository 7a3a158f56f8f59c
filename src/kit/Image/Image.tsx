import { cloneElement, isValidElement, type ReactElement } from "react";
import {
  type ImageSourcePropType,
  Image as NativeImage,
  type ImageProps as NativeImageProps,
} from "react-native";
import type { PictureProps } from "../../theme/PictureBox";

/** A picture of the theme (an element), a packaged picture, or the address of a remote one. */
export type ImageSource = ReactElement<PictureProps> | ImageSourcePropType | string;

export interface ImageProps extends Omit<NativeImageProps, "source"> {
  source?: ImageSource;
}

/** Says nothing to screen readers unless it is given an `accessibilityLabel`. */
export function Image({ source, style, ...rest }: ImageProps) {
  if (isValidElement<PictureProps>(source)) {
    const { accessibilityLabel, testID } = rest;
    return cloneElement(source, { style: [source.props.style, style], accessibilityLabel, testID });
  }
  if (!source) return null;
  return (
    <NativeImage {...rest} source={typeof source === "string" ? { uri: source } : source} style={style} />
  );
}
