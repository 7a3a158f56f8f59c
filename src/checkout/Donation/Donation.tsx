/*
 * Offers a fixed set of amounts as radio buttons, together with what the charity is and a link to
 * learn more. The component holds no state: it reads the chosen amount from currentDonation and
 * reports taps through onChange, so the caller must pass the new amount back for the choice to
 * move. A present donation that is not among the usual amounts is added to the list.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { HtmlView } from "../../kit/HtmlView";
import { Price } from "../../kit/Price";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { amountOf } from "../../utils/amountOf";
import type { CharityData } from "../CheckoutData";
import { showCharity } from "../showCharity";
import { styles as shared } from "../styles";

export interface DonationProps {
  charity?: CharityData | null;
  /** What the customer gives already. */
  currentDonation?: number;
  navigator: ScreenNavigator;
  /** Gets 0 where the customer gives nothing any more. */
  onChange: (amount: number) => void;
  style?: StyleProp<ViewStyle>;
}

const usualAmounts = [5, 10, 20, 50];

/** Lets the customer give something along with the order. */
export function Donation({ charity, navigator, onChange, style, ...props }: DonationProps) {
  // Either a name or a message is enough to show the card; without both, or without a charity,
  // nothing is drawn.
  if (!(charity?.name || charity?.message)) return null;
  // At run time the amount can be text such as "10.00". It has to be a number before it is
  // compared with the list, or 10 would appear twice and neither would match.
  const currentDonation = amountOf(props.currentDonation);
  // The Set merges a donation that is already a usual amount, and the filter drops the 0 that
  // stands for no donation. With 15 this gives 5, 10, 15, 20, 50. The compare function is needed
  // because the default sort goes by text and would put 5 after 20.
  const amounts = [...new Set([...usualAmounts, currentDonation])].filter(Boolean).sort((a, b) => a - b);
  return (
    <View style={[shared.card, style]}>
      <View style={shared.row}>
        <Text allowFontScaling accessibilityRole="header" style={shared.title}>
          {I18n.t("donation_title")}
        </Text>
        <Button
          title={I18n.t("learn_more")}
          onPress={showCharity(charity, navigator)}
          textStyle={shared.link}
        />
      </View>
      <View>
        <Text allowFontScaling style={styles.name}>
          {charity.name}
        </Text>
        <HtmlView value={charity.message} stylesheet={{ p: styles.message }} />
      </View>
      <View
        accessibilityRole="radiogroup"
        accessibilityLabel={I18n.t("donation_title")}
        style={styles.amounts}
      >
        {amounts.map((amount) => {
          const isChosen = amount === currentDonation;
          // A tap on the chosen amount reports 0, which is how a donation is taken back. The Set
          // above also keeps these keys unique.
          return (
            <Touchable
              key={amount}
              accessibilityLabel={undefined}
              accessibilityRole="radio"
              aria-checked={isChosen}
              onPress={() => onChange(isChosen ? 0 : amount)}
              style={[styles.amount, isChosen && styles.chosenAmount]}
            >
              <Price price={amount} precision={0} style={[styles.price, isChosen && styles.chosenPrice]} />
            </Touchable>
          );
        })}
      </View>
      <Text allowFontScaling style={shared.note}>
        {I18n.t("donation_note")}
      </Text>
    </View>
  );
}

/**
 * Five amounts need 5 * 70 + 4 * 10 = 390 points in width, so the row must be able to wrap.
 */
const styles = StyleSheet.create({
  name: { fontSize: 14, fontWeight: "bold" },
  message: { fontSize: 12, lineHeight: 18, color: "$steelColor" },
  amounts: { flexDirection: "row", flexWrap: "wrap", gap: 10, marginVertical: 4 },
  amount: {
    width: 70,
    height: 35,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$zarnGrey2",
  },
  chosenAmount: { borderColor: "$accentColor", backgroundColor: "$lightBlueColor" },
  price: { fontSize: 13 },
  chosenPrice: { fontWeight: "bold", color: "$accentColor" },
});
