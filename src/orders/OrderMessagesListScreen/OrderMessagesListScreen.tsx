/*
 * A sheet that lists messages as bullets above one closing button. The button doesn't call
 * onDismiss itself: it closes the overlay through a ref, and the overlay holds the callback, so
 * the button needs no reporting of its own. The title scrolls along with the list, while the
 * button stays below it.
 */
import { useRef } from "react";
import { ScrollView, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Overlay, type OverlayHandle } from "../../kit/Overlay";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";

export interface OrderMessagesListScreenProps extends ScreenProps {
  messages: readonly string[];
  /** However the sheet was closed. */
  onDismiss: () => void;
}

/** Everything that changed about the items of an order to be. */
export function OrderMessagesListScreen({ navigator, messages, onDismiss }: OrderMessagesListScreenProps) {
  // Null until the overlay has mounted, hence the optional call in the button's handler.
  const overlay = useRef<OverlayHandle>(null);
  // Rows are keyed by index because two messages may read the same. The list isn't reordered here,
  // so the index is stable enough.
  return (
    <Overlay
      scrollsItself
      ref={overlay}
      navigator={navigator}
      onDismiss={onDismiss}
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <>
          <ScrollView showsVerticalScrollIndicator={false} style={styles.list}>
            <Text style={styles.title} accessibilityRole="header">
              {I18n.t("order_item_update_title")}
            </Text>
            {messages.map((message, index) => (
              <View key={index} style={styles.row}>
                <Text style={styles.text}>•</Text>
                <Text style={[styles.text, styles.message]}>{message}</Text>
              </View>
            ))}
          </ScrollView>
          <PrimaryButton
            title={I18n.t("dismiss")}
            onPress={() => overlay.current?.close(true)}
            style={styles.button}
          />
        </>
      )}
    </Overlay>
  );
}

/**
 * The list's height is what remains of 70% of the screen: at a height of 800 with a bottom inset
 * of 34 it is 560 - 34 - 96 = 430. A taller button or more padding has to be matched in that sum,
 * or the sheet outgrows its share.
 */
const styles = StyleSheet.create({
  sheet: { padding: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + $edgeSpacing" },
  /** With the button the sheet takes 70% of the screen at most. */
  list: { maxHeight: "0.7 * $screenHeight - $safeAreaBottomSpacing - 96" },
  title: { marginBottom: 12, fontSize: 19, fontWeight: "bold" },
  row: { flexDirection: "row", gap: 8, marginBottom: 8 },
  text: { fontSize: 14, lineHeight: 20 },
  message: { flex: 1 },
  button: { height: 48, marginTop: 16, borderRadius: 8 },
});
