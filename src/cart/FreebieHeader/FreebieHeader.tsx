/*
 * Heads the gifts in a cart with an icon, a title, a loader while they are being changed or
 * fetched, and a button to a page about them if there is a link.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Loader } from "../../kit/Loader";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

interface Props {
  title?: string;
  /** The page that explains it. */
  linkUrl?: string;
  /**
   * Shows the loader only; the button can still be pressed meanwhile.
   */
  isLoading?: boolean;
  navigator: ScreenNavigator;
}

/** Over the gifts of a cart. */
export function FreebieHeader({ title, linkUrl, isLoading, navigator }: Props) {
  // Reached only through the button, which is there only if linkUrl is not empty.
  const openPage = () =>
    void navigator.push({ screen: "zarn.DynamicLoaderScreen", passProps: { unstructured: linkUrl } });
  // The box around the loader is drawn even when idle. It takes the free width, which keeps the
  // button at the far end, and its fixed height stops the row from jumping when the loader comes
  // and goes.
  return (
    <View style={styles.row}>
      <Image source={ThemeManager.icons.giftAddress()} style={styles.icon} />
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
      <View style={styles.loader}>{isLoading ? <Loader size={20} /> : null}</View>
      {linkUrl ? (
        <Button
          title={I18n.t("learn_more")}
          onPress={openPage}
          style={styles.link}
          textStyle={styles.linkText}
        />
      ) : null}
    </View>
  );
}

/**
 * The title may shrink, so a long one gives way to the loader and the button rather than pushing
 * them out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", paddingHorizontal: "$edgeSpacing" },
  icon: { width: 18, height: 18 },
  title: { flexShrink: 1, marginStart: 5, fontSize: 14, fontWeight: "bold" },
  loader: { flex: 1, height: 40, marginStart: 10, alignItems: "flex-start", justifyContent: "center" },
  link: { minWidth: 0 },
  linkText: { fontWeight: "bold", color: "$accentColor" },
});
