/*
 * Centres a sign of loading in the space it is given. It has two forms: the large looping
 * animation, or the plain `Loader` with an optional text below it.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { Loader } from "../../kit/Loader";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { ZURText } from "./ZURText";

interface Props {
  /**
   * Like `size`, it matters for the plain loader only. Left out it is white; an empty string is
   * turned into undefined, so that `Loader` gets no colour at all.
   */
  color?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
  /** The game's own animation, for whole pages. */
  showAnimation?: boolean;
  /**
   * Ignored together with `textStyle` when `showAnimation` is set; the animation has a spoken
   * label instead.
   */
  text?: string;
  textStyle?: StyleProp<TextStyle>;
}

export function ZURLoader({ color = "white", size = 32, style, showAnimation, text, textStyle }: Props) {
  return (
    <View style={[styles.place, style]}>
      {showAnimation ? (
        <View accessibilityRole="progressbar" accessibilityLabel={I18n.t("loading")}>
          <platform.views.VectorAnimation
            source={ThemeManager.icons.zurLoaderAnimation()}
            autoPlay
            loop
            style={styles.animation}
          />
        </View>
      ) : (
        <Loader color={color || undefined} size={size} />
      )}
      {!showAnimation && text ? <ZURText style={[styles.text, textStyle]}>{text}</ZURText> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: "center", justifyContent: "center" },
  animation: { width: 100, height: 100 },
  text: { marginTop: 8, fontSize: 12, color: "$whiteColor" },
});
