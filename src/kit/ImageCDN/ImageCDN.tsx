import { getImageUrl, type ImageType } from "../../device/getImageUrl";
import { Image, type ImageProps } from "../Image";

export interface ImageCDNProps extends Omit<ImageProps, "source"> {
  imageKey: string | undefined;
  type?: ImageType;
}

/** A picture of the image service, by its key; nothing where there is none. */
export function ImageCDN({ imageKey, type = "default", ...rest }: ImageCDNProps) {
  const source = imageKey ? { uri: getImageUrl(type, { key: imageKey, path: imageKey }) } : undefined;
  return <Image {...rest} source={source} />;
}
