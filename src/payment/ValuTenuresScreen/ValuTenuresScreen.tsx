/*
 * Loads the tenures offered for a phone number and a total, lets the customer choose one and hands
 * its months to the caller. The request's state decides what FeedbackView shows, and its button
 * asks again after a failure. The choice is kept here and passed down to the rows, which report
 * presses but keep nothing themselves. Confirming locks the screen, so that one visit gives one
 * answer.
 */
import { useState } from "react";
import { View } from "react-native";
import { useAPI } from "../../api/useAPI";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { Price } from "../../kit/Price";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { present } from "../../utils/present";
import { withoutNulls } from "../../utils/withoutNulls";
import { PaymentService, type ValuTenure } from "../PaymentService";
import { styles } from "./styles";

export interface ValuTenuresScreenProps extends ScreenProps {
  /** That of the delivery address, by which the provider knows the customer. */
  phone?: string;
  invoice?: { total?: number };
  /** Gets the number of months. */
  onSelect: (tenorMonth: number) => void;
}

/**
 * A missing phone is sent as an empty text and a missing total as 0. Null entries are dropped
 * before the list is counted, so a list of nothing but nulls counts as empty too.
 */
const loadTenures = async ({ phone = "", total = 0 }: { phone?: string; total?: number }) => {
  const { data } = await PaymentService.valuTenures(phone, total);
  const tenures = withoutNulls(present(data?.tenures));
  // Thrown so that an empty offer ends up as a failed request with a message and a retry, instead
  // of a list with nothing to choose.
  if (tenures.length === 0) throw new Error(I18n.t("valu_no_tenures"));
  return { data: tenures };
};

/** In how many months the customer wants to pay. */
export const ValuTenuresScreen: ScreenComponent<ValuTenuresScreenProps> = ({ phone, invoice, onSelect }) => {
  const total = invoice?.total;
  const [tenures, state, message, , reload] = useAPI(loadTenures, { phone, total });
  // Holds the months, not the tenure. The months are also the key of a row, so they have to differ
  // within the list: two tenures of 12 months would both look chosen.
  const [chosen, setChosen] = useState<number>();
  const [isConfirmed, setConfirmed] = useState(false);
  const confirm = () => {
    // Nothing sets isConfirmed back. Whoever gets the choice has to lead the customer on from
    // here, as later presses end at this line.
    if (chosen === undefined || isConfirmed) return;
    setConfirmed(true);
    onSelect(chosen);
  };
  return (
    <FeedbackView state={state} errorView={{ message, buttonAction: () => void reload() }}>
      {() => (
        <View style={styles.screen}>
          <ScrollView accessibilityRole="radiogroup" contentContainerStyle={styles.content}>
            <View style={styles.total}>
              <Text allowFontScaling style={styles.heading}>
                {I18n.t("valu_total")}
              </Text>
              <Price allowFontScaling price={total} style={styles.heading} />
            </View>
            <View style={styles.separator} />
            <Text allowFontScaling accessibilityRole="header" style={styles.heading}>
              {I18n.t("valu_choose")}
            </Text>
            {present(tenures).map((tenure) => (
              <Tenure
                key={tenure.tenorMonth}
                tenure={tenure}
                isChosen={tenure.tenorMonth === chosen}
                onPress={() => setChosen(tenure.tenorMonth)}
              />
            ))}
          </ScrollView>
          <View style={styles.bottom}>
            <PrimaryButton
              title={I18n.t("valu_confirm")}
              disabled={chosen === undefined}
              isLoading={isConfirmed}
              onPress={confirm}
            />
          </View>
        </View>
      )}
    </FeedbackView>
  );
};
// A function, so that the title is translated when the options are asked for and not when the
// module loads.
ValuTenuresScreen.options = () => ({
  topBar: { title: { text: I18n.t("valu_title"), alignment: "center" } },
});

interface TenureProps {
  tenure: ValuTenure;
  isChosen: boolean;
  onPress: () => void;
}

function Tenure({ tenure, isChosen, onPress }: TenureProps) {
  const { tenorMonth, installment, fee, total } = tenure;
  // Leaves out a sum that is undefined, but shows one of 0. A fee of 80 and a total of 1080 give
  // two rows, a tenure without either gives none.
  const row = (title: string, sum: number | undefined) =>
    sum === undefined ? null : (
      <View style={styles.row}>
        <Text allowFontScaling style={styles.note}>
          {title}
        </Text>
        <Price allowFontScaling price={sum} style={styles.note} />
      </View>
    );
  // The row has no label of its own, so its texts name it: the test finds it by "12 months".
  return (
    <Touchable
      accessibilityLabel={undefined}
      accessibilityRole="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.tenure, isChosen && styles.chosen]}
    >
      <View style={styles.row}>
        <Text allowFontScaling style={styles.months}>
          {I18n.t("valu_months", { count: tenorMonth })}
        </Text>
        <Price allowFontScaling localizationId="valu_monthly" price={installment} style={styles.months} />
      </View>
      {row(I18n.t("valu_fee"), fee)}
      {row(I18n.t("valu_total_with_fees"), total)}
    </Touchable>
  );
}
