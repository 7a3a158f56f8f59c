/*
 * Shows a product's return policy in a sheet: a fixed heading, then the policy's own title and its
 * conditions as bullet lines. It loads nothing and relies on what the opener passes.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Overlay } from "../../kit/Overlay";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { SheetTitle } from "../../orders/SheetTitle";
import { StyleSheet } from "../../theme/StyleSheet";
import { presentTexts } from "../../utils/presentTexts";
import { BulletLine } from "../BulletLine";
import type { ReturnPolicy } from "../ReturnData";

export interface ReturnableItemPolicyScreenProps extends ScreenProps {
  /**
   * May be undefined, but must be passed explicitly. The sheet then opens with its heading,
   * without the policy's title.
   */
  policy: ReturnPolicy | undefined;
}

/** Under what conditions a product can go back. */
export function ReturnableItemPolicyScreen({ navigator, policy }: ReturnableItemPolicyScreenProps) {
  return (
    <Overlay navigator={navigator}>
      {() => (
        <View style={styles.content}>
          <SheetTitle>{I18n.t("return_policy_header")}</SheetTitle>
          {policy?.title ? <Text style={styles.title}>{policy.title}</Text> : null}
          {presentTexts(policy?.desc).map((line) => (
            <BulletLine key={line} text={line} />
          ))}
        </View>
      )}
    </Overlay>
  );
}

/**
 * The bottom padding adds 24 to the safe area, which keeps the last line clear of the screen's
 * edge.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 24" },
  title: { fontSize: 15, fontWeight: "600" },
});
