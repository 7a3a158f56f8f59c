/*
 * Folds a marked-up explanation in and out below a fee, with the parent holding whether it is
 * open.
 */
import { View } from "react-native";
import { Collapsible } from "../../../../src/kit/Collapsible";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { StyleSheet } from "../../../../src/theme/StyleSheet";

interface CollapsibleTooltipProps {
  htmlText?: string;
  collapsed?: boolean;
}

/** What a fee is for. */
export function CollapsibleTooltip({ htmlText, collapsed = true }: CollapsibleTooltipProps) {
  // Without a text nothing is drawn, so that no empty coloured box can unfold. The box starts
  // folded unless `collapsed` says otherwise.
  if (!htmlText) return null;
  return (
    <Collapsible isCollapsed={collapsed}>
      <View style={styles.box}>
        <HtmlView value={htmlText} stylesheet={{ p: styles.text }} />
      </View>
    </Collapsible>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: 8, padding: 12, borderRadius: 8, backgroundColor: "$lightOrangeColor" },
  text: { fontSize: "$appFontFootnote", lineHeight: 18, color: "$foodChineseBlack" },
});
