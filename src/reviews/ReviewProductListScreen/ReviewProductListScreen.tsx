/*
 * Shows products in a sheet, either as plain rows to read or as rows of which several can be
 * picked, depending on isSelectable. The choice is local state: it starts from the review lines,
 * changes with each tap and reaches the caller only through the apply button, which calls onSelect
 * and then closes the sheet. Leaving in another way reports nothing. In a list to read, the same
 * review lines go to the mark that each row carries.
 */
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { SafeArea } from "../../device/SafeArea";
import { I18n } from "../../i18n/I18n";
import { ImageCDN } from "../../kit/ImageCDN";
import { Overlay, useSheet } from "../../kit/Overlay";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { RadioRow } from "../../kit/RadioRow";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { present } from "../../utils/present";
import { isNotAsDescribed, NotAsDescribed } from "../NotAsDescribed";
import type { ReviewedItem, ReviewLine } from "../ReviewRecords";

export interface ReviewProductListScreenProps extends ScreenProps {
  title?: string;
  products: readonly ReviewedItem[];
  /** Off for a list to read. */
  isSelectable?: boolean;
  /**
   * Used in both modes: for the first choice in a selectable list, and for the mark of each row in
   * a list to read.
   */
  reviewLines?: readonly ReviewLine[];
  notAsDescribedLabel?: string;
  /** Told the codes of the chosen products. */
  onSelect?: (skus: readonly string[]) => void;
}

/** All products of a seller or a parcel. Those that were not as described can be picked. */
export function ReviewProductListScreen(props: ReviewProductListScreenProps) {
  const { navigator, title, products, isSelectable, reviewLines, notAsDescribedLabel, onSelect } = props;
  const { sheet, close } = useSheet();
  // Runs on the first render only, so review lines that change later leave the choice alone. An
  // empty array in flatMap drops the line: of lines for A and B where only B passes
  // isNotAsDescribed, ["B"] remains.
  const [chosen, setChosen] = useState<readonly string[]>(() =>
    present(reviewLines).flatMap((line) => (isNotAsDescribed(line) ? line.sku : [])),
  );
  // Works on the latest state, so quick taps one after another all count. From ["A", "B"], a tap
  // on A gives ["B"] and another gives ["B", "A"]: the codes stand in the order of picking, not of
  // the list.
  const toggle = (sku: string) =>
    setChosen((now) => (now.includes(sku) ? now.filter((one) => one !== sku) : [...now, sku]));
  // The button is disabled while nothing is chosen, so onSelect gets at least one code from here.
  const apply = () => {
    onSelect?.(chosen);
    close();
  };
  const draw = (product: ReviewedItem) => (
    <>
      <ImageCDN imageKey={product.imageKey} resizeMode="contain" style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.brand}>
          {product.brand}
        </Text>
        <Text numberOfLines={2}>{product.title}</Text>
        {isSelectable ? null : (
          <NotAsDescribed product={product} reviewLines={reviewLines} label={notAsDescribedLabel} />
        )}
      </View>
    </>
  );
  // The index is part of each key because a product may be listed twice, and React needs distinct
  // keys. Such twins are still chosen together, as the choice knows only skuConfig.
  return (
    <Overlay scrollsItself {...sheet} navigator={navigator} contentContainerStyle={styles.sheet}>
      {() => (
        <>
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <ScrollView style={styles.list}>
            {present(products).map((product, index) =>
              isSelectable ? (
                <RadioRow
                  key={`${index} ${product.skuConfig}`}
                  isMulti
                  isSelected={chosen.includes(product.skuConfig)}
                  onPress={() => toggle(product.skuConfig)}
                  style={styles.row}
                >
                  {draw(product)}
                </RadioRow>
              ) : (
                <View key={`${index} ${product.skuConfig}`} style={styles.row}>
                  {draw(product)}
                </View>
              ),
            )}
          </ScrollView>
          {isSelectable ? (
            <PrimaryButton title={I18n.t("apply")} disabled={chosen.length === 0} onPress={apply} />
          ) : null}
        </>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  sheet: {
    gap: 12,
    padding: "$edgeSpacing",
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : "$edgeSpacing"),
  },
  title: { fontSize: 18, fontWeight: "bold" },
  list: { maxHeight: "0.75 * $screenHeight" },
  row: { flexDirection: "row", alignItems: "center", gap: 12, paddingVertical: 10 },
  picture: { width: 52, height: 60 },
  texts: { flex: 1, gap: 2 },
  brand: { fontWeight: "bold" },
});
