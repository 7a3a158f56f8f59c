/*
 * Draws the notice that the placeholder screens share, without a container, so that the caller's
 * layout decides where it stands. The area yields both the icon and the key of the title.
 */
import { type ReactNode, useContext } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Marketplace } from "../../marketplace/Marketplace";
import { ThemeManager } from "../../theme/ThemeManager";
import { type Area, areas } from "../areas";
import { moneyStyles, styles } from "./styles";

/** A picture, the name of a part of the shop, and that it is not there yet. */
export function ComingSoon({
  area,
  message,
  children,
}: {
  /**
   * Also picks the title: "home" shows the text placeholder_home.
   */
  area: Area;
  /**
   * A text key, not the finished wording.
   */
  message: string;
  children?: ReactNode;
}) {
  // The third entry names an icon; the first two are the title's wordings.
  const [, , icon] = areas[area];
  const context = useContext(Marketplace.context);
  return (
    <>
      <View style={[styles.picture, context.isMoney() && moneyStyles.picture]}>
        <Image source={ThemeManager.icons[icon]()} style={styles.icon} />
      </View>
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {I18n.t(`placeholder_${area}`)}
      </Text>
      <Text allowFontScaling style={styles.message}>
        {I18n.t(message)}
      </Text>
      {children}
    </>
  );
}
