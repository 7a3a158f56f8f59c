/*
 * A notice box about changed items, with two layouts. The given messages are first reduced to the
 * texts worth showing, and nothing renders when none remain. A single text, or any number of them
 * in the daily marketplace, is printed in full with one button that dismisses. Otherwise one
 * summary line stands in for them, with a button that opens the full list and a separate cross
 * that dismisses.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { presentTexts } from "../../utils/presentTexts";

export interface OrderMessagesProps {
  messages?: readonly string[];
  navigator: ScreenNavigator;
  onDismiss: () => void;
}

/** What changed about the items that the customer wants to order. Several changes have a sheet of their own. */
export function OrderMessages({ messages, navigator, onDismiss }: OrderMessagesProps) {
  const texts = presentTexts(messages);
  if (texts.length === 0) return null;
  // The sheet gets the already filtered texts, and the same onDismiss as the cross, so closing the
  // list counts as dismissing the box.
  const showAll = () =>
    void navigator.showOverlay({
      screen: "zarn.OrderMessagesListScreen",
      passProps: { messages: texts, onDismiss },
    });
  // Decides the text, the button's title, its action and the cross together. Three texts outside
  // daily give the summary and "learn_more"; in daily the same three are listed with "dismiss".
  const isShort = texts.length === 1 || Marketplace.isDaily();
  return (
    <View style={styles.box} accessibilityLiveRegion="polite">
      <View style={styles.texts}>
        {(isShort ? texts : [I18n.t("order_item_update_message")]).map((text) => (
          <Text key={text} style={styles.text}>
            {text}
          </Text>
        ))}
      </View>
      <Button
        title={I18n.t(isShort ? "dismiss" : "learn_more")}
        onPress={isShort ? onDismiss : showAll}
        textStyle={styles.button}
      />
      {isShort ? null : (
        <Button accessibilityLabel={I18n.t("dismiss")} onPress={onDismiss} style={styles.close}>
          <Image source={ThemeManager.icons.closeOverlayPopup()} style={styles.closeIcon} />
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    marginTop: 12,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: "$zarnSystemOrangeTint",
    ...ThemeManager.styles.shadow(0.1),
  },
  texts: { flex: 1, gap: 4 },
  text: { fontSize: 13, lineHeight: 18 },
  button: { fontSize: 13, fontWeight: "bold", color: "$accentColor" },
  close: { width: 24, minWidth: 24, height: 24 },
  closeIcon: { width: 12, height: 12 },
});
