/*
 * Draws a header whose middle holds a logo, a title, both or neither, with a back or close button
 * at the start and the caller's view at the end. The two sides are laid over the row and take no
 * part in its layout, so their widths can't push the middle away from the centre. The handler for
 * going back serves the button and the phone's back key alike.
 */
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image, type ImageSource } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { useBackKey } from "../../navigation/useBackKey";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { IconButton } from "./IconButton";

interface Props {
  title?: string;
  logo?: ImageSource;
  isModal?: boolean;
  /**
   * Required here, so the button is enabled wherever this header is used.
   */
  onBackPress: () => void;
  style?: StyleProp<ViewStyle>;
  renderRightView?: () => ReactNode;
}

/** A header with its title in the middle, on the page's own ground. */
export function ZURPageHeader({ title, logo, isModal, onBackPress, style, renderRightView }: Props) {
  useBackKey(onBackPress);
  const { icons } = ThemeManager;
  return (
    <View style={[styles.header, style]}>
      {logo ? (
        <View style={styles.logoPlace}>
          <Image source={logo} resizeMode="contain" style={styles.logo} />
        </View>
      ) : null}
      {title ? (
        <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      ) : null}
      <View style={styles.start}>
        <IconButton
          icon={isModal ? icons.zurClose() : icons.zurArrowLeft()}
          label={I18n.t(isModal ? "close" : "back")}
          onPress={onBackPress}
        />
      </View>
      <View style={styles.end}>{renderRightView?.()}</View>
    </View>
  );
}

/**
 * The title keeps 88 free on both sides: 8 for the offset of `end` plus two icon buttons of 40. A
 * wider right view would lie over a long title. With a logo, 64 high, the header grows beyond its
 * minimum of 40.
 */
const styles = StyleSheet.create({
  header: { minHeight: 40, flexDirection: "row", alignItems: "center", justifyContent: "center" },
  logoPlace: { width: "50%", alignItems: "center" },
  logo: { width: 100, height: 64 },
  title: {
    flex: 1,
    marginHorizontal: 88,
    fontSize: 16,
    fontWeight: "bold",
    textAlign: "center",
    color: "$whiteColor",
  },
  start: { position: "absolute", start: 8 },
  end: { position: "absolute", end: 8 },
});
