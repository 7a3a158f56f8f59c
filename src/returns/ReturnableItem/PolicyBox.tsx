/*
 * Shows the return conditions as bullet lines under a title that folds them in and out. The state
 * lives in the component, so each item on a screen opens by itself, and it starts closed.
 */
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Collapsible } from "../../kit/Collapsible";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { presentTexts } from "../../utils/presentTexts";
import { BulletLine } from "../BulletLine";

/** The conditions, for who wants to read them. */
export function PolicyBox({ policy }: { policy?: readonly string[] }) {
  const [isCollapsed, setCollapsed] = useState(true);
  // The policy is optional, and presentTexts turns it into a list that can be counted and mapped
  // either way.
  const lines = presentTexts(policy);
  const { arrowDown, arrowUp } = ThemeManager.icons;
  // No conditions means no box, not an empty one. The return must stay below useState, since React
  // needs the same hooks to run on each render.
  if (lines.length === 0) return null;
  return (
    <View style={styles.box}>
      <Touchable
        accessibilityLabel={I18n.t("return_policy")}
        accessibilityState={{ expanded: !isCollapsed }}
        onPress={() => setCollapsed(!isCollapsed)}
        style={styles.row}
      >
        <Text style={styles.title}>{I18n.t("return_policy")}</Text>
        <Image source={isCollapsed ? arrowDown() : arrowUp()} style={styles.arrow} />
      </Touchable>
      <Collapsible isCollapsed={isCollapsed}>
        {lines.map((line) => (
          <BulletLine key={line} text={line} />
        ))}
      </Collapsible>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: 12, borderRadius: 8, backgroundColor: "$ghostWhiteColor" },
  row: { flexDirection: "row", alignItems: "center" },
  title: { flex: 1, fontSize: 14, fontWeight: "600" },
  arrow: { width: 16, height: 16 },
});
