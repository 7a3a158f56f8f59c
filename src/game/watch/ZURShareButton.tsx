/*
 * Draws a pill-shaped share button on top of ZURButton, with a translated title and an icon before
 * it. What a press does is left to the caller.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { ZURButton } from "../shell/ZURButton";

interface Props {
  onPress: () => void;
  isLoading?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * The caller's style comes after the pill's, so it wins where both set the same property, and the
 * rest of the pill stays.
 */
export const ZURShareButton = ({ onPress, isLoading, disabled, style }: Props) => (
  <ZURButton
    title={I18n.t("zur_share")}
    onPress={onPress}
    isLoading={isLoading}
    disabled={disabled}
    renderBefore={() => <Image source={ThemeManager.icons.zurShare()} style={styles.icon} />}
    style={[styles.pill, style]}
    titleStyle={styles.text}
  />
);

const styles = StyleSheet.create({
  pill: { height: 32, gap: 6, paddingHorizontal: 14, borderRadius: 16, backgroundColor: "$zurGrayDark" },
  icon: { width: 18, height: 18 },
  text: { fontSize: 14, fontWeight: "600", color: "$whiteColor" },
});
