import { type ReactNode, type Ref, useImperativeHandle } from "react";
import { Pressable, type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";

export interface OverlayHandle {
  close(): void;
}

export interface OverlayProps {
  ref?: Ref<OverlayHandle>;
  navigator: ScreenNavigator;
  children: () => ReactNode;
  animationArbitraryHeight?: number;
  contentContainerStyle?: StyleProp<ViewStyle>;
  childrenContainerStyle?: StyleProp<ViewStyle>;
}

/** A sheet at the bottom of a transparent overlay screen. */
export function Overlay(props: OverlayProps) {
  const { ref, navigator, children, contentContainerStyle, childrenContainerStyle } = props;
  const close = () => void navigator.dismissOverlay();
  useImperativeHandle(ref, () => ({ close }));
  return (
    <View style={styles.overlay}>
      <Pressable accessibilityLabel={I18n.t("close")} onPress={close} style={styles.empty} />
      <View style={[styles.sheet, contentContainerStyle]}>
        <View style={[styles.content, childrenContainerStyle]}>{children()}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { flex: 1, justifyContent: "flex-end", paddingTop: 60 },
  empty: {
    position: "absolute",
    top: 0,
    bottom: 0,
    start: 0,
    end: 0,
    backgroundColor: "rgba(0, 0, 0, 0.4)",
  },
  sheet: { flexShrink: 1, backgroundColor: "$whiteColor", borderTopStartRadius: 5, borderTopEndRadius: 5 },
  content: { overflow: "hidden" },
});
