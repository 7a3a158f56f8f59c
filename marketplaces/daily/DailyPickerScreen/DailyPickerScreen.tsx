import { useState } from "react";
import { ScrollView, useWindowDimensions, View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Button } from "../../../src/kit/Button";
import { Image } from "../../../src/kit/Image";
import { Overlay, useSheet } from "../../../src/kit/Overlay";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import type { ScreenProps } from "../../../src/navigation/screens";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import type { DailyPickerProps } from "../DailyPicker";

type Handed = "title" | "data" | "renderItem" | "onChange" | "infoText" | "rowStyle";

export interface DailyPickerScreenProps extends ScreenProps, Pick<DailyPickerProps<unknown>, Handed> {
  /** -1 while nothing is chosen. */
  initialIndex: number;
}

/** The choices of a picker. The button says which one it is to be. */
export function DailyPickerScreen(props: DailyPickerScreenProps) {
  const { navigator, title, data, renderItem, onChange, infoText, initialIndex } = props;
  const { height } = useWindowDimensions();
  const { sheet, close, leaveFor } = useSheet();
  const [chosen, setChosen] = useState(initialIndex);
  const { radio2Checked, radio2Unchecked } = ThemeManager.icons;
  return (
    <Overlay {...sheet} navigator={navigator} hideCloseButton contentContainerStyle={styles.sheet}>
      {() => (
        <>
          <View style={styles.header}>
            <Text accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
            <Button title={I18n.t("common_cancel")} onPress={close} textStyle={styles.close} />
          </View>
          <ScrollView style={{ maxHeight: height * 0.5 }}>
            {data.map((choice, index) => (
              <Touchable
                key={index}
                accessibilityLabel={undefined}
                accessibilityRole="radio"
                aria-checked={index === chosen}
                onPress={() => setChosen(index)}
                style={[styles.row, index > 0 && styles.divided, props.rowStyle]}
              >
                <Image source={index === chosen ? radio2Checked() : radio2Unchecked()} style={styles.mark} />
                {renderItem(choice)}
              </Touchable>
            ))}
          </ScrollView>
          {infoText ? <Text style={styles.info}>{infoText}</Text> : null}
          <Button
            title={I18n.t("common_done")}
            disabled={chosen < 0}
            onPress={() => leaveFor(() => onChange(data[chosen], chosen))}
            style={[styles.button, chosen < 0 && styles.disabled]}
            textStyle={styles.buttonText}
          />
        </>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 20" },
  header: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", minHeight: 56 },
  title: { fontSize: 17, fontWeight: "bold" },
  close: { color: "$accentColor" },
  row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 48 },
  divided: { borderTopWidth: 1, borderColor: "$borderColor" },
  mark: { width: 16, height: 16 },
  info: { paddingVertical: 12, borderTopWidth: 1, borderColor: "$borderColor", fontSize: 13 },
  button: { height: 42, marginTop: 12, borderRadius: 8, backgroundColor: "$accentColor" },
  disabled: { backgroundColor: "$grayColor" },
  buttonText: { fontWeight: "bold", color: "$whiteColor" },
});
