/*
 * Shows one delivery date as a radio row, with its message, icons and price, and next to it a
 * button for more information. It keeps no selection of its own: the promise says whether it is
 * selected, and a tap is passed to the caller through onChoose. The information button stands
 * outside the radio row, so pressing it does not choose the date.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { RadioRow } from "../../kit/RadioRow";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { DeliveryPromise } from "../CheckoutSessionData";
import { showInfo } from "../showInfo";
import { styles as shared } from "../styles";

interface Props {
  promise: DeliveryPromise;
  navigator: ScreenNavigator;
  onChoose: () => void;
}

/**
 * An absent or empty address gives no image at all, so no gap of 40 by 16 is left in the row.
 */
const Icon = ({ uri }: { uri: string | undefined }) =>
  uri ? <Image source={{ uri }} resizeMode="contain" style={styles.icon} /> : null;

/** A date on which the shipment can come. */
export function PromiseRow({ promise, navigator, onChoose }: Props) {
  const { isSelected = false, message, price, titleIcon, valueIcon, info, isZarnOne } = promise;
  // A selected row gets no press handler, so choosing the same date twice does not call onChoose
  // again. The special mark needs both isZarnOne and the selection; otherwise RadioRow gets
  // undefined. The server may send info as an empty object, which is truthy, hence the count of
  // its keys.
  return (
    <View style={shared.row}>
      <RadioRow
        isSelected={isSelected}
        mark={isZarnOne && isSelected ? ThemeManager.icons.radioOneChecked() : undefined}
        onPress={isSelected ? undefined : onChoose}
        style={shared.grow}
      >
        <HtmlView value={message} style={styles.message} />
        <Icon uri={titleIcon} />
        <View style={shared.grow} />
        <Icon uri={valueIcon} />
        <HtmlView value={price} />
      </RadioRow>
      {info && Object.keys(info).length > 0 ? (
        <Touchable
          accessibilityLabel={I18n.t("checkout_about", { name: info.title })}
          onPress={() => showInfo(navigator, info)}
          style={shared.info}
        >
          <Image source={ThemeManager.icons.checkoutInfoIcon()} style={styles.mark} />
        </Touchable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  message: { flexShrink: 1 },
  icon: { width: 40, height: 16 },
  mark: { width: 16, height: 16 },
});
