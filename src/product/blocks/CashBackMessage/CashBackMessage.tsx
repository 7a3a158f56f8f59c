/*
 * Shows up to two cashback messages, the first for members and the second for the shop's card,
 * each with its icon. CashBackMessage chooses the icons and passes each message to Row, which
 * draws nothing for an empty one. A link pressed in a message goes to ModuleHelper together with
 * the navigator. Where Marketplace.isDaily() holds, nothing is shown.
 */
import { View } from "react-native";
import { ModuleHelper } from "../../../cms/ModuleHelper";
import { HtmlView } from "../../../kit/HtmlView";
import { Image, type ImageSource } from "../../../kit/Image";
import { Marketplace } from "../../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import { useAppSelector } from "../../../store/AppHooks";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import { boxStyle } from "../../boxStyle";
import type { CashbackDescription } from "../../ProductDetailData";

export interface CashBackMessageProps {
  description?: CashbackDescription;
  cobrandDescription?: CashbackDescription;
  navigator: ScreenNavigator;
}

/** What of the price comes back to members and to holders of the shop's card. */
export function CashBackMessage({ description, cobrandDescription, navigator }: CashBackMessageProps) {
  const cashbackIcon = useAppSelector(({ customer }) => customer.loyalty?.banners?.misc?.cashbackIcon);
  // Must stay below the selector: React needs the same hooks to run on each render, so no return
  // may come before them.
  if (Marketplace.isDaily()) return null;
  const { icons } = ThemeManager;
  // The two icons have opposite defaults: the card's shows unless show_cobrand_icon is false,
  // while the member's needs show_vip_icon to be set. For the latter, the customer's own banner
  // icon is preferred and the theme's is the fallback.
  const { show_cobrand_icon: hasCobrandIcon = true } = cobrandDescription ?? {};
  // The first row is ruled only when the second has a message, so no line is left at the bottom.
  return (
    <>
      <Row
        message={description?.message}
        icon={description?.show_vip_icon ? cashbackIcon || icons.vipCashback() : undefined}
        isRuled={Boolean(cobrandDescription?.message)}
        navigator={navigator}
      />
      <Row
        message={cobrandDescription?.message}
        icon={hasCobrandIcon ? icons.cobrandCashback() : undefined}
        hasFixedSize
        navigator={navigator}
      />
    </>
  );
}

interface RowProps {
  message?: string;
  icon?: ImageSource;
  /** Another row follows. */
  isRuled?: boolean;
  /** Of its letters, whatever the phone is set to. */
  hasFixedSize?: boolean;
  navigator: ScreenNavigator;
}

function Row({ message, icon, isRuled, hasFixedSize, navigator }: RowProps) {
  // Covers a missing and an empty message alike, so the caller can render both rows without
  // checking.
  if (!message) return null;
  return (
    <View style={[styles.row, isRuled && styles.ruled]}>
      <Image source={icon} resizeMode="contain" style={styles.icon} />
      <HtmlView
        value={message}
        nodeComponentProps={{ allowFontScaling: !hasFixedSize }}
        stylesheet={textStyle}
        onLinkPress={(linkUrl) => ModuleHelper.handlePress({ linkUrl, navigator })}
        style={styles.text}
      />
    </View>
  );
}

const textStyle = StyleSheet.create({
  p: { fontSize: 14, lineHeight: 18 },
  a: { fontWeight: "bold", textDecorationLine: "underline", color: "$blueColor" },
});

const styles = StyleSheet.create({
  row: {
    ...boxStyle,
  },
  ruled: { borderBottomWidth: 1 },
  icon: { width: 28, height: 28 },
  text: { flex: 1 },
});
