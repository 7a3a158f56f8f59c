/*
 * Draws the top block of the order: status and total, number and message, invoice button, note on
 * automatic checkout, help and progress. The values come from the loaded order, while the invoice
 * and help use the number the screen was opened with. The loading state of the invoice lives in
 * useInvoice and shows on its button. What the order lacks is either left out or replaced by a
 * fallback.
 */
import { View } from "react-native";
import { NavigationUtil } from "../../../../src/analytics/NavigationUtil";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Image } from "../../../../src/kit/Image";
import { Price } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { isAmount } from "../../../../src/utils/isAmount";
import type { GroceryOrderData } from "../../checkout/GroceryCheckoutData";
import { isAutoCheckout } from "../../isAutoCheckout";
import { GroceryOrderStatus } from "../GroceryOrderStatus";
import { OrderPill } from "../OrderPill";
import { OrderNumber } from "./OrderNumber";
import { styles } from "./styles";
import { useInvoice } from "./useInvoice";

interface Props {
  order: GroceryOrderData;
  /** As the screen was asked for it. */
  orderNr: string;
  navigator: ScreenNavigator;
}

/** How far the order is, and the ways to its papers and to help. */
export function OrderInformation({ order, orderNr, navigator }: Props) {
  // The total is drawn only if isAmount accepts it, so a missing one leaves no empty price beside
  // the pill.
  const { statusMessage, isInvoiceReady, checkoutMode, orderTotal } = order;
  // An order without logistics status gives undefined for name, color and showProgressBar, so the
  // divider is drawn instead of the progress bar. The stage numbers stay together in stages, as
  // only the bar needs them.
  const { name, color, showProgressBar, ...stages } = order.statusCodeLogistics ?? {};
  // Called on every render, whether or not the invoice is ready, because hooks must keep their
  // order. Nothing is requested until getInvoice is pressed.
  const { isInvoiceLoading, getInvoice } = useInvoice(orderNr, navigator);
  // Opens help as a modal over this one and hands it the order number, so the customer need not
  // pick the order again.
  const openHelp = () =>
    void oneAtATime(navigator).showModal({
      screen: "zarn.GroceryHelpCenterScreen",
      passProps: { orderNr },
      options: NavigationUtil.getNonFullScreenModalOptions(),
    });
  // The number shown is the loaded order's own, with the requested one as fallback. In the
  // progress bar, missing stages count as 0: stage 2 of 4 colours two of four segments, and a
  // missing total draws none. The divider takes the bar's place, so the block ends in a line
  // either way.
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <OrderPill color={color}>{name}</OrderPill>
        {isAmount(orderTotal) ? <Price allowFontScaling price={orderTotal} style={styles.total} /> : null}
      </View>
      <View style={styles.row}>
        <View style={styles.numberBlock}>
          <OrderNumber orderNr={order.orderNr ?? orderNr} />
          <Text allowFontScaling style={styles.text}>
            {statusMessage}
          </Text>
        </View>
        {isInvoiceReady ? (
          <Button
            title={I18n.t("grocery_view_invoice")}
            isLoading={isInvoiceLoading}
            onPress={getInvoice}
            style={styles.invoice}
            textStyle={styles.invoiceText}
          />
        ) : null}
      </View>
      {isAutoCheckout(checkoutMode) ? (
        <View style={styles.note}>
          <Image source={ThemeManager.icons.groceryOrangeCircle()} style={styles.icon} />
          <View style={styles.noteTexts}>
            <Text allowFontScaling style={styles.noteTitle}>
              {I18n.t("daily_switch_auto_checkout")}
            </Text>
            <Text allowFontScaling style={styles.text}>
              {statusMessage}
            </Text>
          </View>
        </View>
      ) : null}
      <Touchable accessibilityLabel={undefined} onPress={openHelp} style={styles.help}>
        <Text allowFontScaling style={styles.helpText}>
          {I18n.t("grocery_order_details_complain_button")}
        </Text>
        <Image source={ThemeManager.icons.arrowRight()} style={styles.icon} />
      </Touchable>
      {showProgressBar ? (
        <GroceryOrderStatus
          currentStatusStage={stages.currentProgressStage ?? 0}
          totalStatusStages={stages.totalProgressStages ?? 0}
        />
      ) : (
        <View style={styles.divider} />
      )}
    </View>
  );
}
