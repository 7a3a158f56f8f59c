/*
 * Shows one notice in the cart, with an icon, a text and a close button. Whether it is open lives
 * in the component's own state, so a press on close folds it away and nothing outside learns of
 * it. A parent brings it back by mounting it anew, as CartLines does with a key that changes per
 * round.
 */
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Collapsible } from "../../../src/kit/Collapsible";
import { Image, type ImageSource } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";

interface Props {
  text?: string;
  icon: ImageSource;
  isFreebie?: boolean;
}

/** News about the cart, until the customer has read it. */
export function CartMessage({ text, icon, isFreebie }: Props) {
  const [isOpen, setOpen] = useState(true);
  // This return has to stay below the hook, since React needs the same hooks on each render. A
  // missing or empty text draws nothing.
  if (!text) return null;
  return (
    <Collapsible isCollapsed={!isOpen}>
      <View style={styles.room}>
        <View style={[styles.box, isFreebie && styles.freebie]}>
          <Image source={icon} style={styles.icon} />
          <Text allowFontScaling style={styles.text}>
            {text}
          </Text>
          <Touchable accessibilityLabel={I18n.t("close")} onPress={() => setOpen(false)}>
            <Image source={ThemeManager.icons.groceryCouponClose()} style={styles.close} />
          </Touchable>
        </View>
      </View>
    </Collapsible>
  );
}

const styles = StyleSheet.create({
  room: { paddingTop: 10 },
  box: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    padding: 12,
    borderRadius: 8,
    backgroundColor: "$groceryZirconColor",
  },
  freebie: { backgroundColor: "$groceryFreebieBgColor" },
  icon: { width: 20, height: 20 },
  text: { flex: 1, fontSize: 13, lineHeight: 19 },
  close: { width: 16, height: 16 },
});
