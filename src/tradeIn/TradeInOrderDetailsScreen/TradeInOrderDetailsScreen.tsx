/*
 * Shows one trade-in request, found by its tradeinRef. The order and its status are fetched
 * together and merged into one record, which useRecord hands to the screen along with a state, an
 * error message and a way to load again. FeedbackView takes the state, and the request is drawn
 * inside it once there is data.
 */
import { ScrollView, View } from "react-native";
import { useRecord } from "../../api/useRecord";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { FeedbackView } from "../../kit/FeedbackView";
import { Image } from "../../kit/Image";
import { Price } from "../../kit/Price";
import { ScreenView } from "../../kit/ScreenView";
import { Text } from "../../kit/Text";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenProps } from "../../navigation/screens";
import { ThemeManager } from "../../theme/ThemeManager";
import { leftToRight } from "../../utils/leftToRight";
import type { TradeInOrder, TradeInOrderStatus } from "../TradeInData";
import { TradeInGrades } from "../TradeInGrades";
import { TradeInService } from "../TradeInService";
import { wire } from "../wire";
import { styles } from "./styles";

export interface TradeInOrderDetailsScreenProps extends ScreenProps {
  tradeinRef: string;
}

/** The request, and how it stands as far as that can be told. */
async function findRequest(tradeinRef: string) {
  // Both calls start at once. A status call that fails is turned into an empty object, so the
  // order can still be shown without it; an order call that fails rejects the whole, and no record
  // comes back.
  const [{ data: order }, status] = await Promise.all([
    TradeInService.getTradeInOrder(tradeinRef),
    TradeInService.getTradeInOrderStatus(tradeinRef).then(
      ({ data }) => data,
      () => ({}),
    ),
  ]);
  // The order is spread last, so its fields win over those of the same name in the status, even
  // when they are null: { value: 5 } from the status and { value: null } from the order give null.
  return { data: { ...status, ...order } };
}

/** How it stands with an old device that was traded in. */
export function TradeInOrderDetailsScreen({ navigator, tradeinRef }: TradeInOrderDetailsScreenProps) {
  // As findRequest stands outside the component, useRecord gets the same function on each render.
  const { data, screenState, message, load } = useRecord(findRequest, tradeinRef);
  const openWallet = () => void oneAtATime(navigator).push({ screen: "zarn.WalletScreen" });

  // After a failed status call the fields that only the status brings are missing, so the pill and
  // the news are each tested on their own and left out without them.
  const renderRequest = (request: TradeInOrder & TradeInOrderStatus) => {
    // The request's message is renamed because message from useRecord, the text for the error
    // view, is already in scope.
    const { status, message: news, description, value } = request;
    // These are shown only if the request has no value of its own; a value of 0 counts as none,
    // just as null does.
    const grades = wire.gradesOf(request);
    return (
      <ScrollView contentContainerStyle={styles.content}>
        <Text allowFontScaling accessibilityRole="header" style={styles.orderTitle}>
          {I18n.t("trade_in_order_title", { number: leftToRight(tradeinRef) })}
        </Text>
        {status?.label ? (
          <View style={[styles.pill, { borderColor: status.color, backgroundColor: status.color }]}>
            <Text allowFontScaling style={styles.status}>
              {status.label}
            </Text>
          </View>
        ) : null}
        {news ? (
          <View
            style={[styles.news, { borderColor: status?.color, backgroundColor: status?.background_color }]}
          >
            <Image source={ThemeManager.icons.tradeInPDPIcon()} style={styles.icon} />
            <Text allowFontScaling style={styles.newsText}>
              {news}
            </Text>
          </View>
        ) : null}
        <View style={styles.device}>
          <Text allowFontScaling style={styles.title}>
            {I18n.t("trade_in_device")}
          </Text>
          <Text allowFontScaling style={styles.details}>
            {wire.deviceOf(request)}
          </Text>
          {description ? (
            <Text allowFontScaling style={styles.description}>
              {description}
            </Text>
          ) : null}
        </View>
        <Text allowFontScaling style={[styles.title, styles.value]}>
          {I18n.t("trade_in_value_title")}
        </Text>
        {value ? (
          <Price price={value} precision={0} style={styles.price} currencyStyle={styles.currency} />
        ) : (
          <TradeInGrades grades={grades} />
        )}
        <Button title={I18n.t("trade_in_wallet")} onPress={openWallet} textStyle={styles.wallet} />
      </ScrollView>
    );
  };

  // The test for data covers a call of the child before there is a record: nothing is drawn then,
  // and renderRequest can rely on having one.
  return (
    <ScreenView>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        errorView={{ message, buttonAction: () => void load() }}
      >
        {() => data && renderRequest(data)}
      </FeedbackView>
    </ScreenView>
  );
}

// Being a function, this looks up the title when it is called and not when the module is loaded.
TradeInOrderDetailsScreen.options = () => ({
  topBar: { title: { text: I18n.t("trade_in_screen_title"), alignment: "center" as const } },
});
