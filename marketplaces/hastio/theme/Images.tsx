/*
 * Draws a banner of three waves as vector art and offers it through a getter that hands out the
 * same element each time.
 */
import { StyleSheet } from "react-native";
import Svg, { Path, Rect } from "react-native-svg";
import { PictureBox, type PictureProps } from "../../../src/theme/PictureBox";
import { HTColors } from "./tokens";

/** One above another, each nearer and darker. */
const waves = [
  { color: "#FFDCCC", path: "M0 62C60 34 120 34 180 58S300 88 375 52V160H0Z" },
  { color: "#FFC4A6", path: "M0 92C70 66 130 74 200 92S310 112 375 82V160H0Z" },
  { color: "#FFA27A", path: "M0 124C80 100 140 110 210 126S320 138 375 116V160H0Z" },
];

/**
 * The caller's props come after the default size and so replace it, while style is merged to keep
 * the clipping. The drawing has no fixed proportions: at 750 by 160 the waves become twice as wide
 * and no taller.
 */
const WaveBanner = (props: PictureProps) => (
  <PictureBox width={375} height={160} {...props} style={[styles.banner, props.style]}>
    <Svg width="100%" height="100%" viewBox="0 0 375 160" preserveAspectRatio="none">
      <Rect width={375} height={160} fill={HTColors.dropShipOrangeBg} />
      {waves.map(({ color, path }) => (
        <Path key={color} d={path} fill={color} />
      ))}
    </Svg>
  </PictureBox>
);

const styles = StyleSheet.create({ banner: { overflow: "hidden" } });

const waveBanner = <WaveBanner />;

export const Images = { waveBanner: () => waveBanner };
