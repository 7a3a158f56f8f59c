/*
 * Shows a sheet with a title and an explanation, the products they are about and a button that
 * closes it. The texts and the products come ready in the props, so nothing is fetched here.
 * `useSheet` ties the button to the overlay: what it returns as `sheet` goes to the `Overlay`, and
 * its `close` is what the button calls.
 */
import { ScrollView } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Overlay, useSheet } from "../../../../src/kit/Overlay";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import type { InstantOrderItemSection } from "../InstantOrderDetailsData";
import { OrderedProduct } from "../OrderedProduct";
import { sheetStyles } from "../sheetStyles";

export interface InstantCancelledItemsScreenProps extends ScreenProps {
  /**
   * Takes its type from the section, where `items` is optional, so it may be `undefined`; that is
   * why the list goes through `present` before it is mapped.
   */
  cancelledItems: InstantOrderItemSection["items"];
  toolTip?: InstantOrderItemSection["toolTip"];
}

/** Why some of an order didn't come. */
export function InstantCancelledItemsScreen(props: InstantCancelledItemsScreenProps) {
  // Without a tooltip the heading and the text stay empty, but the products are still listed.
  // Their keys join the code and the position, such as "t1-0", because a code may be missing or
  // come twice.
  const { navigator, cancelledItems, toolTip } = props;
  const { sheet, close } = useSheet();
  return (
    <Overlay scrollsItself {...sheet} navigator={navigator} contentContainerStyle={sheetStyles.content}>
      {() => (
        <>
          <Text allowFontScaling accessibilityRole="header" style={sheetStyles.heading}>
            {toolTip?.title}
          </Text>
          <Text allowFontScaling style={sheetStyles.text}>
            {toolTip?.description}
          </Text>
          <ScrollView
            bounces={false}
            showsVerticalScrollIndicator={false}
            style={styles.list}
            contentContainerStyle={styles.items}
          >
            {present(cancelledItems).map((item, index) => (
              <OrderedProduct key={`${item.itemCode}-${index}`} item={item} titleLines={1}>
                {item.sizeInfo ? <Text style={styles.text}>{item.sizeInfo}</Text> : null}
                {item.customizationSubtitle ? (
                  <Text numberOfLines={2} style={styles.text}>
                    {item.customizationSubtitle}
                  </Text>
                ) : null}
                {item.subtitle ? <Text style={styles.reason}>{item.subtitle}</Text> : null}
              </OrderedProduct>
            ))}
          </ScrollView>
          <PrimaryButton title={I18n.t("dismiss")} onPress={close} style={sheetStyles.button} />
        </>
      )}
    </Overlay>
  );
}

/**
 * The list takes only the height it needs, up to 0.4 of the screen: at a height of 800 it scrolls
 * beyond 320, and the button below stays in reach.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0, maxHeight: "$screenHeight * 0.4" },
  items: { gap: 14 },
  text: { fontSize: 13, color: "$instantGrayColor" },
  reason: { fontSize: 13, color: "$instantDarkRedColor" },
});
