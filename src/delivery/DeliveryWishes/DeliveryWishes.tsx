import { useState } from "react";
import { ScrollView, View } from "react-native";
import { Image, type ImageSource } from "../../kit/Image";
import { Loader } from "../../kit/Loader";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";

export interface DeliveryWish {
  code: string;
  name?: string;
  icon?: ImageSource;
  /** Null where it can't be chosen. */
  value?: boolean | null;
  /** Of little use now. It can be chosen all the same. */
  isDimmed?: boolean;
}

interface DeliveryWishesProps {
  wishes: readonly DeliveryWish[];
  /** Gets all of them by their codes, with the pressed one turned round. */
  onChange: (wishes: Readonly<Record<string, unknown>>) => Promise<unknown>;
  isBusy: boolean;
  /** Marks what is chosen. */
  chosenIcon?: ImageSource;
}

/** What the rider is asked to do, or not to do. Each looks as the basket says, which has a change once it is answered. */
export const DeliveryWishes = (props: DeliveryWishesProps) => (
  <ScrollView
    horizontal
    bounces={false}
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.row}
  >
    {props.wishes.map((wish) => (
      <WishButton {...props} key={wish.code} wish={wish} />
    ))}
  </ScrollView>
);

function WishButton(props: DeliveryWishesProps & { wish: DeliveryWish }) {
  const { wish, wishes, onChange, isBusy, chosenIcon } = props;
  const { name, icon, value, isDimmed } = wish;
  const [isLoading, setLoading] = useState(false);
  const isOn = value === true;
  const toggle = async () => {
    const after = wishes.map((one) => [one.code, one === wish ? !one.value : one.value]);
    setLoading(true);
    await onChange(Object.fromEntries(after)).catch(() => undefined);
    setLoading(false);
  };
  return (
    <Touchable
      accessibilityLabel={undefined}
      accessibilityRole="switch"
      aria-checked={isOn}
      disabled={isBusy || value == null}
      onPress={() => void toggle()}
      style={[styles.button, isOn && styles.active, isDimmed && styles.dimmed]}
    >
      {icon ? <Image source={icon} resizeMode="contain" style={styles.icon} /> : null}
      <Text style={[styles.name, isOn && styles.activeName]}>{name}</Text>
      {isOn && chosenIcon ? <Image source={chosenIcon} style={styles.check} /> : null}
      {value === null || isLoading ? (
        <View style={[fill, styles.veil]}>{isLoading ? <Loader size={20} /> : null}</View>
      ) : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { gap: 8, paddingHorizontal: "$edgeSpacing" },
  button: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    overflow: "hidden",
    borderWidth: 1,
    borderRadius: 12,
    borderColor: "$zarnGrey4",
    backgroundColor: "$zarnGrey4",
  },
  active: { borderColor: "$accentColor", backgroundColor: "$whiteColor" },
  dimmed: { opacity: 0.5 },
  icon: { width: 20, height: 20 },
  check: { width: 14, height: 14 },
  name: { fontSize: 14 },
  activeName: { fontWeight: "600", color: "$accentColor" },
  veil: { alignItems: "center", justifyContent: "center", backgroundColor: "#FFFFFFCC" },
});
