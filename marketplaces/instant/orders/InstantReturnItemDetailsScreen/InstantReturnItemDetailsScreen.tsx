/*
 * Shows one return in a sheet: its number, product, price, status and further details, with a
 * button for the credit note. The return is handed in complete as a prop, so opening the sheet
 * sends no request. Only the credit note is fetched, once the customer asks for it, and it is
 * opened through the navigator of the parent and not that of the sheet.
 */
import { ScrollView, View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Image } from "../../../../src/kit/Image";
import { Overlay, useSheet } from "../../../../src/kit/Overlay";
import { Price } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { showDocument } from "../../../../src/orders/showDocument";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { leftToRight } from "../../../../src/utils/leftToRight";
import { present } from "../../../../src/utils/present";
import type { InstantReturnRequest } from "../InstantOrderDetailsData";
import { InstantOrderService } from "../InstantOrderService";
import { OrderedProduct } from "../OrderedProduct";
import { StatusLabel } from "../StatusLabel";
import { sheetStyles } from "../sheetStyles";

export interface InstantReturnItemDetailsScreenProps extends ScreenProps {
  /**
   * Needed for the credit note alone, which is asked for by order number and return number
   * together.
   */
  orderNr: string;
  item: InstantReturnRequest;
  /**
   * Outlasts the sheet, which the customer leaves in order to see the document.
   */
  parentNavigator: ScreenNavigator;
}

/** How far a return is. */
export function InstantReturnItemDetailsScreen(props: InstantReturnItemDetailsScreenProps) {
  const { navigator, orderNr, item, parentNavigator } = props;
  // Only an explicit false in hasCreditNote takes the button away. Where the field is missing, the
  // button is still shown.
  const { returnNr, status, statusColor, price, details, hasCreditNote } = item;
  // leaveFor is used in place of close because something is to follow the sheet: it is handed what
  // to do next.
  const { sheet, leaveFor } = useSheet();
  // Nothing is sent when this is defined. The request is wrapped in a function of its own, so that
  // showDocument makes it and gets its promise, along with the navigator to show the result on.
  const showCreditNote = () =>
    showDocument(parentNavigator, () => InstantOrderService.getReturnCreditNote({ orderNr, returnNr }));
  // The heading and the button lie outside the ScrollView, so they stay in place while product,
  // status and details move. That inner view does the scrolling, which scrollsItself tells the
  // overlay. The number is wrapped with its # as one left-to-right piece, so that the sign keeps
  // its side in a right-to-left language. Details are keyed by title and index, so two with the
  // same title don't clash.
  return (
    <Overlay scrollsItself {...sheet} navigator={navigator} contentContainerStyle={sheetStyles.content}>
      {() => (
        <>
          <Text
            allowFontScaling
            selectable
            accessibilityRole="header"
            style={[sheetStyles.heading, styles.number]}
          >
            {`${I18n.t("instant_return")} ${leftToRight(`#${returnNr}`)}`}
          </Text>
          <ScrollView bounces={false} style={styles.list} contentContainerStyle={styles.content}>
            <OrderedProduct item={item} size={52}>
              <Price allowFontScaling price={price} style={styles.price} currencyStyle={styles.currency} />
            </OrderedProduct>
            <StatusLabel status={status} statusColor={statusColor} style={styles.status} />
            {present(details).map(({ title, text }, index) => (
              <View key={`${title} ${index}`} style={styles.detail}>
                <Text style={styles.detailTitle}>{title}</Text>
                <Text allowFontScaling style={styles.detailText}>
                  {text}
                </Text>
              </View>
            ))}
          </ScrollView>
          {hasCreditNote === false ? null : (
            <Button
              title={I18n.t("instant_credit_note")}
              onPress={() => leaveFor(showCreditNote)}
              renderBefore={() => <Image source={ThemeManager.icons.instantReturn()} style={styles.icon} />}
              style={styles.note}
              textStyle={styles.noteText}
            />
          )}
        </>
      )}
    </Overlay>
  );
}

/**
 * The list takes the height of its content, as flexGrow is 0, up to 0.6 of the screen: on a screen
 * 800 high it stops growing at 480 and scrolls from there. Without the limit a return with many
 * details could push the button out of sight.
 */
const styles = StyleSheet.create({
  number: { paddingBottom: 14, borderBottomWidth: 1, borderBottomColor: "$borderColor" },
  list: { flexGrow: 0, maxHeight: "$screenHeight * 0.6" },
  content: { gap: 14 },
  price: { fontSize: 14, fontWeight: "bold", color: "$instantCTAColor" },
  currency: { fontWeight: "normal" },
  status: { alignSelf: "flex-start" },
  detail: { gap: 2 },
  detailTitle: { fontSize: 13, fontWeight: "bold", color: "$steelColor" },
  detailText: { fontSize: 15, lineHeight: 21, color: "$instantCTAColor" },
  note: {
    flexDirection: "row",
    minHeight: 48,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: "$instantCTAColor",
    borderRadius: 4,
  },
  icon: { width: 18, height: 18, marginEnd: 8 },
  noteText: { fontSize: 15, fontWeight: "bold", color: "$instantCTAColor" },
});
