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
}

interface DeliveryWishesProps {
  wishes: readonly DeliveryWish[];
  /** Gets all of them by their codes, with the pressed one turned round. */
  onChange: (wishes: Readonly<Record<string, unknown>>) => Promise<unknown>;
  isBusy: boolean;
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

function WishButton({ wish, wishes, onChange, isBusy }: DeliveryWishesProps & { wish: DeliveryWish }) {
  const { name, icon, value } = wish;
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
      style={[styles.button, isOn && styles.active]}
    >
      <Image source={icon} resizeMode="contain" style={styles.icon} />
      <Text style={[styles.name, isOn && styles.activeName]}>{name}</Text>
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
  icon: { width: 20, height: 20 },
  name: { fontSize: 14 },
  activeName: { fontWeight: "600", color: "$accentColor" },
  veil: { alignItems: "center", justifyContent: "center", backgroundColor: "#FFFFFFCC" },
});
