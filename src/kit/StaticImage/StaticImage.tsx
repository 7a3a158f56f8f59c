import { useState } from "react";
import { type ImageLoadEvent, PixelRatio, View } from "react-native";
import { ImageUtil } from "../../device/ImageUtil";
import { Marketplace } from "../../marketplace/Marketplace";
import { ThemeManager } from "../../theme/ThemeManager";
import { Image } from "../Image";
import { ImageCDN } from "../ImageCDN";

export interface StaticImageProps {
  url?: string | null;
  /** A key of the picture service; goes before `url`. */
  path?: string;
  width?: number;
  /** Height in per cent of the width. Without it, or where it is a text, as the picture itself has it. */
  ratio?: number | string;
  /** Rounded corners, which only the instant marketplace has. */
  isCurved?: boolean;
}

/** A picture that the server describes; a grey box until it is there, or where the server names none. */
export function StaticImage({ url, path, width = 0, ratio: givenRatio, isCurved }: StaticImageProps) {
  const [loadedUrl, setLoadedUrl] = useState<string>();
  const [ownRatio, setOwnRatio] = useState(100);
  const ratio = givenRatio ?? ownRatio;
  const height =
    typeof ratio === "number" ? PixelRatio.roundToNearestPixel((ratio / 100) * width) : undefined;
  const size = height === undefined ? { width, aspectRatio: 100 / ownRatio } : { width, height };
  const learnRatio = ({ nativeEvent: { source } }: ImageLoadEvent) => {
    if (source?.width) setOwnRatio((100 * source.height) / source.width);
  };
  if (path) return <ImageCDN imageKey={path} type="cms" onLoad={learnRatio} style={size} />;
  const ground = { backgroundColor: ThemeManager.colors.lightGrayColor() };
  if (!url) return <View style={[size, ground]} />;
  const borderRadius = isCurved && Marketplace.isInstant() ? 6 : 0;
  return (
    <Image
      source={ImageUtil.getImageUrlWithFormatInQuery(url)}
      onLoad={(event) => {
        setLoadedUrl(url);
        learnRatio(event);
      }}
      style={[size, { borderRadius }, loadedUrl !== url && ground]}
    />
  );
}
