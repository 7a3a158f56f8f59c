/*
 * Shows one packaged picture, alone or on a disc; the box keeps its place while the picture has
 * not been loaded yet.
 */
import { Image, StyleSheet, View } from "react-native";
import { Colors } from "../Colors";
import { PictureBox, type PictureProps } from "../PictureBox";
import { useLoaded } from "../useLoaded";
import { emoji } from "./emoji";

const colors = new Colors();

export type EmojiName = keyof typeof emoji;

/** A small solid-looking picture; as an illustration it stands on a disc in the marketplace's hue. */
export function Emoji({ name, isOnDisc, ...rest }: PictureProps & { name: EmojiName; isOnDisc?: boolean }) {
  const picture = useLoaded(emoji[name])?.default;
  const { width, height } = StyleSheet.flatten(rest.style) ?? {};
  // Percentages and missing lengths cannot be reckoned with and drop out, which leaves the cap:
  // 120 by 90 on a disc gives 90, no numbers at all give 160.
  const side = Math.min(
    ...[width, height].filter((length) => typeof length === "number"),
    isOnDisc ? 160 : 1000,
  );
  // On a disc the picture takes 62 percent of the side, so 55.8 of 90.
  const size = isOnDisc ? side * 0.62 : "100%";
  return (
    <PictureBox width={isOnDisc ? 160 : 32} height={isOnDisc ? 160 : 32} {...rest}>
      {isOnDisc ? (
        <View
          style={{
            position: "absolute",
            width: side,
            height: side,
            borderRadius: side / 2,
            backgroundColor: colors.softBrandColor(),
          }}
        />
      ) : null}
      {picture === undefined ? null : (
        <Image
          source={typeof picture === "string" ? { uri: picture } : picture}
          style={{ width: size, height: size }}
          resizeMode="contain"
        />
      )}
    </PictureBox>
  );
}
