/*
 * Holds the standard look of text links, over which the component lays the server's wishes.
 */
import { StyleSheet } from "../../../theme/StyleSheet";

/**
 * `flexGrow` lets a few links fill the width and sit centred, while many still scroll.
 */
export const styles = StyleSheet.create({
  header: { paddingHorizontal: "$staticPagePadding", marginBottom: 10 },
  title: { fontSize: 24, fontWeight: "700", textAlign: "center" },
  summary: { fontSize: 13, textAlign: "center" },
  links: { flexGrow: 1, justifyContent: "center", columnGap: 8, paddingHorizontal: "$staticPagePadding" },
  link: { padding: 12, borderWidth: 1, borderRadius: 8, borderColor: "$zarnGrey3" },
  linkText: { fontSize: 11, fontWeight: "700", letterSpacing: 0.2, textTransform: "uppercase" },
});
