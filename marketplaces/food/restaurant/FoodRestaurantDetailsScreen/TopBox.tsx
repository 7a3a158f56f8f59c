/*
 * Shows a box with an HTML message, a picture above and below it, and a button whose link goes to
 * `EventEmitter` as an in-app deep link. Pictures and button are optional, and everything comes
 * from the one `info`.
 */
import { View } from "react-native";
import { Button } from "../../../../src/kit/Button";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import type { FoodTopBoxInfo } from "../../FoodRestaurantData";

/**
 * React Native gives a remote image no height of its own, so one without a height, or with 0, is
 * left out.
 */
const Picture = ({ uri, height }: { uri?: string; height?: number }) =>
  uri && height ? <Image source={{ uri }} resizeMode="contain" style={{ width: "100%", height }} /> : null;

/** Whatever else the restaurant wants its guests to know. */
export function TopBox({ info }: { info: FoodTopBoxInfo | undefined }) {
  if (!info) return null;
  const { message, buttonText, buttonLink } = info;
  // The button needs both its text and its link; with just one of them it isn't drawn.
  return (
    <View style={styles.box}>
      <Picture uri={info.preImageUrl} height={info.preImageHeight} />
      <HtmlView value={message} />
      {buttonText && buttonLink ? (
        <Button
          title={buttonText}
          onPress={() => EventEmitter.handleDeepLink({ payload: "inAppDeepLink", link: buttonLink })}
          style={styles.button}
          textStyle={styles.buttonText}
        />
      ) : null}
      <Picture uri={info.postImageUrl} height={info.postImageHeight} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: 8,
    marginHorizontal: "$edgeSpacing",
    marginVertical: 8,
    padding: 12,
    borderRadius: 10,
    backgroundColor: "$foodLightBlueColor",
  },
  button: { alignSelf: "flex-start" },
  buttonText: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
});
