/*
 * Draws a bar with room for a back button at the start, a title or picture in the middle and a
 * close button at the end. The picture comes from the store and gives way to a title; with
 * neither, the middle stays empty. The bar makes room for the status bar itself, which is why the
 * screens that use it set `offsetHeader` to "none".
 */
import { View } from "react-native";
import { I18n } from "../i18n/I18n";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { HeaderImageButton } from "../navigation/header/HeaderImageButton";
import { useAppSelector } from "../store/AppHooks";
import { StyleSheet } from "../theme/StyleSheet";
import { ThemeManager } from "../theme/ThemeManager";

interface Props {
  /** The membership's logo stands there without one. */
  title?: string;
  /**
   * Without a handler the button is not drawn, though its space remains.
   */
  onBack?: () => void;
  onClose?: () => void;
}

/** The top of the membership's screens, in the place of the shop's own bar. */
export function ScreenHeader({ title, onBack, onClose }: Props) {
  const logo = useAppSelector(({ customer }) => customer.loyalty?.banners?.misc?.landingPageIcon);
  const { back, closeModal } = ThemeManager.icons;
  // The side box is there with or without a button. Both sides thus take 40, and the middle stays
  // centred when only one handler is given.
  const button = (icon: typeof back, label: string, onPress?: () => void) => (
    <View style={styles.side}>
      {onPress ? (
        <HeaderImageButton
          image={icon}
          accessibilityLabel={label}
          onPress={onPress}
          imageStyle={styles.icon}
        />
      ) : null}
    </View>
  );
  // The padding is worked out on each render: a status bar of 24 gives 28.
  return (
    <View style={[styles.header, { paddingTop: ThemeManager.metrics.statusBarHeight() + 4 }]}>
      {button(back, I18n.t("back"), onBack)}
      <View style={styles.middle}>
        {title ? (
          <Text allowFontScaling accessibilityRole="header" numberOfLines={1} style={styles.title}>
            {title}
          </Text>
        ) : logo ? (
          <Image
            key={logo}
            source={{ uri: logo }}
            accessibilityLabel={I18n.t("membership_name")}
            resizeMode="contain"
            style={styles.logo}
          />
        ) : null}
      </View>
      {button(closeModal, I18n.t("close"), onClose)}
    </View>
  );
}

/**
 * `zIndex` lifts the bar above the content that follows it, which could otherwise cover the
 * shadow.
 */
const styles = StyleSheet.create({
  header: {
    zIndex: 1,
    flexDirection: "row",
    alignItems: "center",
    paddingBottom: 4,
    paddingHorizontal: 6,
    backgroundColor: "$whiteColor",
    ...ThemeManager.styles.shadow2(),
  },
  side: { width: 40, height: 40 },
  icon: { width: 22, height: 22, resizeMode: "contain" },
  middle: { flex: 1, alignItems: "center" },
  title: { fontSize: 16, fontWeight: "bold" },
  logo: { width: 160, height: 40 },
});
