/*
 * Shows one picture for the order's status: a built-in animation where there is one, else the
 * image the data names, else an empty area of the same height. The status is also the animation's
 * key, so a new status mounts a new view that plays from its start.
 */
import { View } from "react-native";
import { platform } from "../../../platform";
import { Image } from "../../../src/kit/Image";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import type { InstantOrderTrackingData } from "./InstantOrderTrackingData";

const { images } = ThemeManager;

/**
 * The sources are kept as functions and called while drawing. `loop: false` lets an animation play
 * once.
 */
const animations = {
  pending: { source: images.aInstantOrderProcessing, loop: true },
  preparing: { source: images.aInstantOrderConfirmed, loop: false },
  ready_for_pickup: { source: images.aInstantRiderOnTheWay, loop: true },
};

/** What happens to the order right now, as a picture. */
export function InstantOrderTrackingPicture({ status = "", statusImageUrl }: InstantOrderTrackingData) {
  const { VectorAnimation } = platform.views;
  // `hasOwn` keeps a status such as "toString" from finding an inherited member. The cast only
  // satisfies the type checker.
  const animation = Object.hasOwn(animations, status) ? animations[status as "pending"] : undefined;
  return (
    <View style={styles.area}>
      {animation ? (
        <VectorAnimation
          key={status}
          source={animation.source()}
          autoPlay
          loop={animation.loop}
          style={styles.picture}
        />
      ) : statusImageUrl ? (
        <Image source={{ uri: statusImageUrl }} resizeMode="contain" style={styles.picture} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    height: "$screenHeight / 4.4",
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "$whiteColor",
  },
  picture: { height: "70%", aspectRatio: 1 },
});
