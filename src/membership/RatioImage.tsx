import { PixelRatio } from "react-native";
import { Image } from "../kit/Image";

interface Props {
  uri: string | undefined;
  width: number;
  /** The height in per cent of the width. */
  ratio: number | undefined;
  /** What the picture says, where nothing else does. */
  label?: string;
}

/** A picture whose shape the server knows. */
export const RatioImage = ({ uri, width, ratio, label }: Props) =>
  uri && ratio ? (
    <Image
      source={{ uri }}
      accessibilityLabel={label}
      resizeMode="contain"
      style={{ width, height: PixelRatio.roundToNearestPixel((width * ratio) / 100) }}
    />
  ) : null;
