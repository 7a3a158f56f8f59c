import { getImageUrl, type ImageType } from "../../device/getImageUrl";
import { Image, type ImageProps } from "../Image";

export interface ImageCDNProps extends Omit<ImageProps, "source"> {
  imageKey: string | undefined;
  type?: ImageType;
}

/** A picture of the image service, by its key. */
export function ImageCDN({ imageKey, type = "default", ...rest }: ImageCDNProps) {
  return <Image {...rest} source={{ uri: getImageUrl(type, { key: imageKey, path: imageKey }) }} />;
}
