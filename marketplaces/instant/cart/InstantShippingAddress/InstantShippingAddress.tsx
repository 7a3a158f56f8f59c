/*
 * Looks up one saved address by its key and shows it as a single selectable text under the
 * delivery heading. While the load runs, a small spinner takes the place of the text. Once it has
 * ended, the joined parts appear, or the "not found" text where nothing came of them.
 */
import { AddressService } from "../../../../src/address/AddressService";
import { useAPI } from "../../../../src/api/useAPI";
import { I18n } from "../../../../src/i18n/I18n";
import { joinWords } from "../../../../src/i18n/joinWords";
import { Loader } from "../../../../src/kit/Loader";
import { Text } from "../../../../src/kit/Text";
import { ScreenState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { OrderFact } from "../OrderFact";

/** Where an order went. It only knows the address by its key. */
export function InstantShippingAddress({ addressKey }: { addressKey: string }) {
  const [answer, state] = useAPI(AddressService.getUserAddressByKey, addressKey);
  // `answer` is missing until a load succeeds, and the empty object keeps the destructuring from
  // throwing then. A failed load therefore needs no branch of its own: it leaves `place` with
  // nothing to show.
  const { street_address, area, city_name } = answer?.data ?? {};
  const place = joinWords([street_address, area, city_name]);
  return (
    <OrderFact icon={ThemeManager.icons.orderDetailAddress()} title={I18n.t("instant_delivery_address")}>
      {state === ScreenState.LOADING ? (
        <Loader size={17} />
      ) : (
        <Text allowFontScaling selectable style={styles.address}>
          {place || I18n.t("instant_order_address_not_found")}
        </Text>
      )}
    </OrderFact>
  );
}

const styles = StyleSheet.create({
  address: { marginStart: 25, fontSize: 15, lineHeight: 21, fontWeight: "bold", color: "$instantCTAColor" },
});
