import { useState } from "react";
import type { ImageProps, ImageStyle, StyleProp } from "react-native";
import { ImageUtil } from "../../../../src/device/ImageUtil";
import { Image } from "../../../../src/kit/Image";
import { isExternalUrl } from "../../../../src/utils/isExternalUrl";
import { getFullImageUrl } from "../../baseUrls";
import { HTColors } from "../../theme/tokens";

export interface HTImageProps {
  /** A whole address, or a path among this marketplace's pictures. */
  source?: string;
  style?: StyleProp<ImageStyle>;
  otherProps?: Omit<ImageProps, "source" | "style">;
}

/** A picture that a record of the server's names. A quiet ground stands for one that is missing. */
export function HTImage({ source, style, otherProps }: HTImageProps) {
  const [failed, setFailed] = useState<string>();
  const isShown = source && source !== failed;
  const address = source && (isExternalUrl(source) ? source : getFullImageUrl(source));
  return (
    <Image
      {...otherProps}
      source={isShown && address ? ImageUtil.getImageUrlWithFormatInQuery(address) : nothing}
      onError={() => setFailed(source)}
      style={[!isShown && { backgroundColor: HTColors.backgroundCanvas }, style]}
    />
  );
}

const nothing = { uri: "data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==" };
