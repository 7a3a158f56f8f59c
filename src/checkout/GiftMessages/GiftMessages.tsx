/*
 * Wraps GiftMessageRow in a padded white frame and hands it the message, the notes and the
 * navigator. The icon is passed as a function, not as its result.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { GiftMessageRow } from "../../orders/GiftMessageRow";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { hasMembers } from "../../utils/hasMembers";
import type { GiftMessagesData } from "../CheckoutData";

export interface GiftMessagesProps {
  giftMessages?: GiftMessagesData | null;
  navigator: ScreenNavigator;
  showShadow?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** What the customer should know about an order that is a gift. */
export function GiftMessages({ giftMessages, navigator, showShadow, style }: GiftMessagesProps) {
  // An order that is not a gift may carry null or an object without members. Returning before the
  // frame is drawn keeps its bottom padding of 10 from leaving an empty white strip.
  if (!hasMembers(giftMessages)) return null;
  return (
    <View style={[styles.frame, style]}>
      <GiftMessageRow
        message={giftMessages.message}
        icon={ThemeManager.icons.giftYellow}
        notes={giftMessages.notes}
        navigator={navigator}
        showShadow={showShadow}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { paddingHorizontal: "$edgeSpacing", paddingBottom: 10, backgroundColor: "$whiteColor" },
});
