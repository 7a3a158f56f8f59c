/*
 * Draws the bar at the top of a page: a back or close button, then a title or the game's logo,
 * then whatever the caller renders at the end. The button on screen and the phone's back key share
 * one handler, so both lead to the same place.
 */
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { useBackKey } from "../../navigation/useBackKey";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { GameLogo } from "./GameLogo";
import { IconButton } from "./IconButton";
import { ZURText } from "./ZURText";

interface Props {
  /** In place of the logo. */
  title?: string;
  isModal?: boolean;
  /**
   * Without it the icon stays in its place but is disabled, as `IconButton` does for a missing
   * handler.
   */
  onBackPress?: () => void;
  style?: StyleProp<ViewStyle>;
  leftButtonStyle?: StyleProp<ViewStyle>;
  renderRightView?: () => ReactNode;
}

export function ZURHeader(props: Props) {
  const { title, isModal, onBackPress, style, leftButtonStyle, renderRightView } = props;
  // A hook, so it has to run on every render, also when there is no handler to pass.
  useBackKey(onBackPress);
  const { icons } = ThemeManager;
  return (
    <View style={[styles.header, style]}>
      <IconButton
        icon={isModal ? icons.zurClose() : icons.zurBack()}
        label={I18n.t(isModal ? "close" : "back")}
        onPress={onBackPress}
        style={leftButtonStyle}
      />
      {title ? (
        <ZURText weight="semibold" accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {title}
        </ZURText>
      ) : (
        <GameLogo width={108} height={28} />
      )}
      <View style={styles.end}>{renderRightView?.()}</View>
    </View>
  );
}

/**
 * The logo doesn't stretch as the title does, so the auto margin of `end` is what moves the right
 * view to the far side.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 40,
    paddingHorizontal: 8,
    // Being a function, it puts off the call to the theme until `StyleSheet` asks for the colour.
    backgroundColor: () => ThemeManager.colors.zurGray4(0.8),
  },
  title: { flex: 1, fontSize: 16, color: "$whiteColor" },
  end: { marginStart: "auto" },
});
