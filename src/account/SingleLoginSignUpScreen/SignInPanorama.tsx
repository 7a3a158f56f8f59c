/*
 * Shows the sign-in picture from the store as an animation that the customer's finger moves, or a
 * still image when there is none. `usePanorama` reports a progress, which goes straight to the
 * player through its ref and not through state here.
 */
import { useRef } from "react";
import { type LayoutChangeEvent, View } from "react-native";
import { platform, type VectorAnimationHandle } from "../../../platform";
import { Image } from "../../kit/Image";
import { useAppSelector } from "../../store/AppHooks";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { usePanorama } from "./usePanorama";

/** How far the panorama's document scrolls in one turn, in its own units. */
const TURN_WIDTH = 1488;

/** A street that passes by above the form. */
export function SignInPanorama() {
  const document = useAppSelector(({ customer }) => customer.signInScreenImage) as
    | { w?: number; h?: number }
    | undefined;
  const player = useRef<VectorAnimationHandle>(null);
  const panorama = usePanorama((progress) => player.current?.seek(progress));
  const { VectorAnimation } = platform.views;

  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // Sizes absent from the document fall back to the layout's, giving a scale of 1. `cover` draws
    // at the larger of the two ratios: a document of 400 by 200 in a space of 800 by 300 gives
    // max(2, 1.5) = 2, so the length is 1488 × 2 = 2976.
    const { w = layout.width, h = layout.height } = document ?? {};
    // The street follows the finger, however large it is drawn.
    panorama.length = TURN_WIDTH * Math.max(layout.width / w, layout.height / h);
  };
  // The gestures are attached just when there is an animation to move.
  return (
    <View {...(document && panorama.gestures)} onLayout={onLayout} style={styles.banner}>
      {document ? (
        <VectorAnimation ref={player} source={document} resizeMode="cover" loop={false} style={fill} />
      ) : (
        <Image source={ThemeManager.images.loginSecurity()} style={styles.picture} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flex: 1,
    minHeight: 200,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    backgroundColor: "$softBrandColor",
  },
  picture: { width: 162, height: 130 },
});
