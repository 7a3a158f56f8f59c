/*
 * Shows a logo uncropped in a box of 220 by 64; `memo` skips rendering while `source` is the same.
 */
import { memo } from "react";
import { Image, type ImageSource } from "../../kit/Image";
import { StyleSheet } from "../../theme/StyleSheet";

export const SpinTheWheelLogo = memo(function SpinTheWheelLogo({ source }: { source: ImageSource }) {
  return <Image source={source} resizeMode="contain" style={styles.logo} />;
});

const styles = StyleSheet.create({ logo: { alignSelf: "center", width: 220, height: 64 } });
