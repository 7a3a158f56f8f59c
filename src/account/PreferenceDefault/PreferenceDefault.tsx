/*
 * Shows the preference in force as a small box with picture, name, "default" badge and optional
 * message, above a button that opens the preferences screen. The caller loads the data and passes
 * it in; this component keeps no state of its own. The caller's onChange travels along to the
 * opened screen, which calls it after a successful save, so the caller can refresh the data.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/** The preference in force, as the server describes it where it matters. */
export interface DefaultPreference {
  name?: string;
  /**
   * Without it the paragraph below the name is left out.
   */
  displayMessage?: string;
  /** The text of the way to the preferences. */
  link?: string;
  /**
   * Without it the theme's own icon is shown.
   */
  imageUrl?: string;
}

export interface PreferenceDefaultProps {
  data: DefaultPreference | null | undefined;
  navigator: ScreenNavigator;
  /** The customer has chosen another one. */
  onChange: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Says what the shop will do by default, and leads to where that can be changed. */
export function PreferenceDefault({ data, navigator, onChange, style }: PreferenceDefaultProps) {
  // An empty object counts as no preference, just like null and undefined. Without this check {}
  // would draw a box with a badge but no name.
  if (!data || Object.keys(data).length === 0) return null;
  const { name, displayMessage, link, imageUrl } = data;
  return (
    <View style={[styles.box, style]}>
      <View style={styles.line}>
        <Image
          source={imageUrl ? { uri: imageUrl } : ThemeManager.icons.preferenceDefault()}
          resizeMode="contain"
          style={styles.icon}
        />
        <Text allowFontScaling style={styles.name}>
          {name}
        </Text>
        <Text allowFontScaling style={styles.badge}>
          {I18n.t("default")}
        </Text>
      </View>
      {displayMessage ? (
        <Text allowFontScaling style={styles.message}>
          {displayMessage}
        </Text>
      ) : null}
      <Button
        title={link}
        onPress={() => void navigator.push({ screen: "zarn.PreferencesScreen", passProps: { onChange } })}
        style={styles.link}
        textStyle={styles.linkText}
      />
    </View>
  );
}

/**
 * The name may shrink, so that a long one wraps and leaves room for the badge beside it. The badge
 * hides its overflow because rounded corners don't clip the background of a text on iOS otherwise.
 * The link looks like plain text, but its height of 44 keeps it easy to press.
 */
const styles = StyleSheet.create({
  box: { padding: 12, borderWidth: 1, borderStyle: "dashed", borderRadius: 6, borderColor: "$zarnGrey2" },
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
  icon: { width: 30, height: 20 },
  name: { flexShrink: 1, fontSize: 14, fontWeight: "bold" },
  badge: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: "hidden",
    fontSize: 11,
    color: "$whiteColor",
    backgroundColor: "$accentColor",
  },
  message: { marginTop: 8, fontSize: 12, lineHeight: 18 },
  link: { alignSelf: "flex-start", alignItems: "flex-start", minHeight: 44 },
  linkText: { fontSize: 13, color: "$accentColor" },
});
