import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Overlay } from "../../kit/Overlay";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";

export interface ReturnsReasonInfoScreenProps extends ScreenProps {
  reason: string;
  subReason?: string;
  note?: string;
}

/** What the customer said about a return. */
export function ReturnsReasonInfoScreen(props: ReturnsReasonInfoScreenProps) {
  const { navigator, reason, subReason, note } = props;
  return (
    <Overlay navigator={navigator}>
      {() => (
        <View style={styles.content}>
          <Block title={I18n.t("returns_more_info_return_reason")} text={reason} />
          {subReason ? <Block title={I18n.t("returns_issue_type")} text={subReason} /> : null}
          <View style={styles.note}>
            <Block
              title={I18n.t("returns_more_information")}
              text={note || I18n.t("returns_no_additional_info")}
            />
          </View>
        </View>
      )}
    </Overlay>
  );
}

const Block = ({ title, text }: { title: string; text: string }) => (
  <View>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  content: {
    gap: 16,
    padding: "$edgeSpacing",
    paddingTop: 24,
    paddingBottom: "$safeAreaBottomSpacing + 16",
  },
  title: { fontSize: 15, lineHeight: 22, fontWeight: "bold" },
  text: { fontSize: 15, lineHeight: 22 },
  note: { minHeight: 80 },
});
