/*
 * Loads the customer's past orders and lists them, with a row for an order and an empty view when
 * there are none. useAPI runs getPastOrders and hands over the orders, the state that FeedbackView
 * shows, and the reload behind its error button. A row can resend the email of its order or open
 * the order on a screen of its own, which gets the whole order and needn't load it again.
 */
import { useEffect, useState } from "react";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { useAPI } from "../../api/useAPI";
import { withRecord } from "../../api/withRecord";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { FlatList } from "../../kit/FlatList";
import { ScreenView } from "../../kit/ScreenView";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { present } from "../../utils/present";
import { withoutNulls } from "../../utils/withoutNulls";
import { creamOptions } from "../creamOptions";
import { GameCardsService } from "../GameCardsService";
import { useResend } from "../useResend";
import { EmptyPastOrders } from "./EmptyPastOrders";
import { PastOrderRow } from "./PastOrderRow";

const getPastOrders = async () => {
  const { data } = withRecord(await GameCardsService.getPastOrders());
  // By its type the server's list may hold nulls. They have to go here, since keyExtractor and
  // renderItem read orderNr from an entry without a check.
  return { data: withoutNulls(present(data.orders)) };
};

/** The game cards that the customer has bought, the way the server lists them. */
export const GameCardsPastOrdersScreen: ScreenComponent = ({ navigator }: ScreenProps) => {
  const [orders, screenState, , , reload] = useAPI(getPastOrders, undefined);
  // The rows share this one resend, so its notice stands once beside the list instead of inside a
  // row, where scrolling could unmount it.
  const { resend, notice } = useResend();
  // The initializer of useState keeps one guard for the life of the screen. A new one made with
  // each render would know nothing of a push still under way.
  const [taps] = useState(() => oneAtATime(navigator));
  useEffect(() => AnalyticsZAT.track("game_cards_past_orders_screen"), []);
  return (
    <ScreenView offsetHeader="none" style={styles.screen}>
      <FeedbackView
        state={screenState}
        style={styles.screen}
        errorView={{ message: I18n.t("common_something_went_wrong"), buttonAction: () => void reload() }}
      >
        {() => (
          <FlatList
            data={orders}
            initialNumToRender={5}
            bounces={false}
            keyExtractor={({ orderNr }) => orderNr}
            contentContainerStyle={styles.orders}
            ListEmptyComponent={<EmptyPastOrders onBuy={() => void navigator.pop()} />}
            renderItem={({ item }) => (
              <PastOrderRow
                order={item}
                onResend={() => resend(item.orderNr)}
                onPress={() =>
                  void taps.push({ screen: "zarn.GameCardsPastOrderScreen", passProps: { orderData: item } })
                }
              />
            )}
          />
        )}
      </FeedbackView>
      {notice}
    </ScreenView>
  );
};

GameCardsPastOrdersScreen.options = () => {
  // A plain spread would replace the whole topBar, so its title is merged by hand: only the
  // alignment changes, and the other title settings stay.
  const { topBar, ...options } = creamOptions(I18n.t("gm_c_past_orders_screen_title"));
  return { ...options, topBar: { ...topBar, title: { ...topBar?.title, alignment: "center" } } };
};

const styles = StyleSheet.create({
  screen: { backgroundColor: "$gameCardsCreamColor" },
  orders: { paddingHorizontal: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 24" },
});
