import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { useIsOnline } from "../device/useIsOnline";
import { I18n } from "../i18n/I18n";
import { PrimaryButton } from "../kit/PrimaryButton";
import { StyleSheet } from "../theme/StyleSheet";

interface Props {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Holds the button that orders back, and says why, while the phone is offline. What was filled in stays. */
export function WhenOnline({ children, style }: Props) {
  if (useIsOnline()) return children;
  return (
    <PrimaryButton
      disabled
      title={I18n.t("order_offline")}
      onPress={() => undefined}
      style={[styles.button, style]}
    />
  );
}

const styles = StyleSheet.create({ button: { height: 48, borderRadius: 6 } });
