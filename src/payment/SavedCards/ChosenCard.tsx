import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { StyleSheet } from "../../theme/StyleSheet";
import { CvvInput } from "../CvvInput";
import type { SavedPaymentCard } from "../SavedPaymentCard";
import { CardNumber } from "./CardNumber";
import { CvvHint } from "./CvvHint";

interface ChosenCardProps {
  card: SavedPaymentCard;
  /** Absent where nobody asks for a code. */
  cvv: string | undefined;
  onChangeCvv: (cvv: string) => void;
  /** A code that is missing is to be typed at once. */
  shouldFocusCvv?: boolean;
  /** Shows the other cards. */
  onChange: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The card that pays, in one line. The others wait elsewhere. */
export const ChosenCard = ({ card, cvv, onChangeCvv, shouldFocusCvv, onChange, style }: ChosenCardProps) => (
  <View style={[styles.card, style]}>
    <View style={styles.line}>
      <CardNumber card={card} />
      <Button
        title={I18n.t("checkout_change_card")}
        onPress={onChange}
        style={styles.change}
        textStyle={styles.link}
      />
      {cvv === undefined ? null : (
        <View style={styles.code}>
          <CvvInput value={cvv} onChange={onChangeCvv} brand={card.ccType} autoFocus={shouldFocusCvv} />
        </View>
      )}
    </View>
    {cvv === undefined ? null : <CvvHint cvv={cvv} brand={card.ccType} />}
  </View>
);

const styles = StyleSheet.create({
  /** In line with the title of the method above. */
  card: { paddingStart: 32 },
  line: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8 },
  change: { minHeight: 44 },
  link: { fontSize: 14, color: "$accentColor" },
  code: { marginStart: "auto" },
});
