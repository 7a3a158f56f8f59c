import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { EventEmitter } from "../../links/EventEmitter";
import { StyleSheet } from "../../theme/StyleSheet";

/** Beneath what says that nobody knows yet: the customer can look whether the order is there. */
export const OrdersLink = ({ link }: { link: string }) => (
  <Button
    title={I18n.t("earlier_orders_see")}
    onPress={() => EventEmitter.handleDeepLink({ link, payload: "inAppDeepLink" })}
    style={styles.area}
    textStyle={styles.text}
  />
);

const styles = StyleSheet.create({
  area: { alignSelf: "center", minHeight: 44, justifyContent: "center" },
  text: { fontSize: 14, color: "$accentColor" },
});
