import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { ChoiceChips } from "../../kit/ChoiceChips";
import { Price } from "../../kit/Price";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";

export interface TipRowProps {
  /** The amounts on offer; 0 is none. */
  tips: readonly number[];
  /** What the rider gets now. */
  tip: number;
  onChange: (tip: number) => Promise<unknown>;
  /** Nothing can be chosen for a moment. */
  isBusy?: boolean;
  /** Nothing can be chosen for a reason that stays, such as paying in cash. */
  isBlocked?: boolean;
  title: string;
  /** Beneath the amounts. */
  description?: string;
  chipStyle?: StyleProp<ViewStyle>;
}

/** What whoever brings an order gets on top. */
export function TipRow(props: TipRowProps) {
  const { tips, tip, onChange, isBusy, isBlocked, title, description, chipStyle } = props;
  return (
    <View role="group" aria-disabled={isBlocked} style={isBlocked && styles.blocked}>
      <ChoiceChips
        accessibilityLabel={title}
        choices={tips}
        keyOf={String}
        chosen={tips.find((amount) => amount === tip)}
        onChoose={onChange}
        isDisabled={isBusy || isBlocked}
        chipStyle={chipStyle}
        renderChoice={(amount, isChosen) => {
          const style = [styles.amount, isChosen && styles.chosen];
          return amount === 0 ? (
            <Text style={style}>{I18n.t("tip_none")}</Text>
          ) : (
            <Price price={amount} precision={0} style={style} />
          );
        }}
      />
      {description ? <Text style={styles.description}>{description}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  blocked: { opacity: 0.3 },
  amount: { minWidth: 44, textAlign: "center", fontSize: 14, fontWeight: "600", color: "$steelColor" },
  chosen: { color: "$accentColor" },
  description: {
    marginTop: 10,
    marginHorizontal: "$edgeSpacing",
    textAlign: "center",
    fontSize: 13,
    color: "$steelColor",
  },
});
