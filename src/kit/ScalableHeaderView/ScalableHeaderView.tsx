/*
 * Draws a picture over a coloured band, with the children beneath. The picture's place asks for
 * imageHeight but may shrink when room is short. Its layout then reports the real height, from
 * which scale derives the band's bottom offset and the top padding. Both are 0 until that first
 * layout.
 */
import { type ReactNode, useState } from "react";
import { type LayoutChangeEvent, View } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { Image, type ImageSource } from "../Image";

export interface ScalableHeaderViewProps {
  imageSource?: ImageSource;
  /** The height that the offsets were chosen for. */
  imageHeight: number;
  imageBackgroundColor?: string;
  imageBackgroundBottomOffset?: number;
  imageTopSpacing?: number;
  offsetTop?: number;
  children?: ReactNode;
}

/** An illustration over a coloured band. On a short screen it shrinks, and its offsets with it. */
export function ScalableHeaderView(props: ScalableHeaderViewProps) {
  const { imageSource, imageHeight, imageBackgroundColor = "transparent", children } = props;
  const { imageBackgroundBottomOffset = 0, imageTopSpacing = 0, offsetTop = 0 } = props;
  const [{ bottom, paddingTop }, setPlace] = useState({ bottom: 0, paddingTop: 0 });
  const scale = ({ nativeEvent }: LayoutChangeEvent) => {
    // The cap of 1 keeps the offsets from growing. If 138.5 of 277 is left, the ratio is 0.5: an
    // offset of 30 becomes 15 and a spacing of 65 becomes 33.
    const ratio = Math.min(1, nativeEvent.layout.height / imageHeight);
    // The offsetTop is added after the scaling and keeps its full size.
    setPlace({
      bottom: Math.round(imageBackgroundBottomOffset * ratio),
      paddingTop: Math.round(imageTopSpacing * ratio + offsetTop),
    });
  };
  return (
    <View style={styles.container}>
      <View style={[styles.imageContainer, { paddingTop }]}>
        <View style={[styles.band, { bottom, backgroundColor: imageBackgroundColor }]} />
        <View onLayout={scale} style={[styles.imagePlace, { flexBasis: imageHeight }]}>
          <Image source={imageSource} resizeMode="contain" style={styles.image} />
        </View>
      </View>
      {children}
    </View>
  );
}

/**
 * The container of the picture and its place must both be able to shrink. The minimum of 80 stops
 * the place there.
 */
const styles = StyleSheet.create({
  container: { flex: 1 },
  imageContainer: { flexShrink: 1, alignItems: "center" },
  band: { position: "absolute", top: 0, start: 0, end: 0 },
  imagePlace: { flexShrink: 1, minHeight: 80, width: "100%", alignItems: "center" },
  image: { flex: 1, width: "100%" },
});
