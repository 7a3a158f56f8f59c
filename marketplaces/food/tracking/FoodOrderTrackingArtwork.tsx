/*
 * Turns an image code into a still picture or a vector animation, in an area whose height follows
 * the screen's. The code is checked against the table of artworks first, so that renderArtwork
 * always has an entry to read.
 */
import { View } from "react-native";
import { platform } from "../../../platform";
import { Image } from "../../../src/kit/Image";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { FoodOrderTrackingArtworks } from "../FoodConstants";

type ArtworkCode = keyof typeof FoodOrderTrackingArtworks;

/**
 * Asks for own keys only, so that a code such as "toString" isn't taken for an artwork.
 */
const isKnown = (code: string): code is ArtworkCode => Object.hasOwn(FoodOrderTrackingArtworks, code);

/** What happens to the order right now, as a picture. */
export function FoodOrderTrackingArtwork({ imageCode = "" }: { imageCode?: string }) {
  // A code that the table lacks becomes "placeholder", so that entry has to stay in the table.
  const code = isKnown(imageCode) ? imageCode : "placeholder";
  return <View style={styles.area}>{renderArtwork(code)}</View>;
}

/** Another code is another element, whose animation starts from its beginning. */
function renderArtwork(code: ArtworkCode) {
  const artwork = FoodOrderTrackingArtworks[code];
  if (artwork.type === "picture") {
    return <Image key={code} source={artwork.source()} resizeMode="contain" style={styles.picture} />;
  }
  const { VectorAnimation } = platform.views;
  return (
    <VectorAnimation
      key={code}
      source={artwork.source()}
      autoPlay
      loop={artwork.loop}
      style={styles.picture}
    />
  );
}

const styles = StyleSheet.create({
  area: {
    height: "$screenHeight / 3.5 - $statusBarHeight",
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "$whiteColor",
  },
  picture: { height: "100%", aspectRatio: 1 },
});
