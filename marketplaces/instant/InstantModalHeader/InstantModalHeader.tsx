import { Animated, type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";

interface Props {
  title?: string;
  onClose: () => void;
  /** It stands on another one, to which it leads back. */
  isPushed?: boolean;
  /** Of the title, where it comes only once its like in the content is scrolled away. */
  opacity?: Animated.AnimatedInterpolation<number>;
  style?: StyleProp<ViewStyle>;
}

/** At the top of a screen that lies over the others: what it is, and the way out. */
export const InstantModalHeader = ({ title, onClose, isPushed, opacity, style }: Props) => (
  <View style={[styles.header, style]}>
    <Touchable accessibilityLabel={I18n.t(isPushed ? "back" : "close")} onPress={onClose}>
      <Image
        source={(isPushed ? ThemeManager.icons.back : ThemeManager.icons.formClose)()}
        style={styles.close}
      />
    </Touchable>
    <Animated.View aria-hidden={opacity !== undefined} style={[styles.place, opacity && { opacity }]}>
      {title ? (
        <Text accessibilityRole={opacity ? undefined : "header"} numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      ) : null}
    </Animated.View>
  </View>
);

const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 52, paddingHorizontal: 16 },
  close: { width: 24, height: 24 },
  place: { flex: 1 },
  title: { fontSize: "$instantHeading", fontWeight: "bold" },
});
