/*
 * Holds the styles for the help pages, their header, questions and order cards. A few shared
 * fragments come first and are spread into the entries, where a key written later wins over the
 * fragment's. Strings with a $ name, some of them small sums, stand for theme values; React Native
 * can't read them itself, so the sheet has to be created by the app's own StyleSheet.
 */
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/**
 * The fragments are const so that their values keep literal types; a fontWeight widened to string
 * would no longer fit a text style.
 */
const frame = { borderWidth: 1, borderColor: "$borderColor", borderRadius: 12 } as const;
const title = { fontSize: 15, lineHeight: 21, fontWeight: "600" } as const;
const note = { fontSize: 13, lineHeight: 19, color: "$charcoalGreyColor" } as const;
/**
 * Entries that need other spacing override the gap after the spread, as headerRow does with 0 in
 * place of 12.
 */
const line = { flexDirection: "row", alignItems: "center", gap: 12 } as const;
/**
 * Builds on line, so a change there reaches these rows as well as the header, the filters and the
 * card heads.
 */
const row = { ...line, minHeight: 56, marginTop: 8, paddingHorizontal: 16, paddingVertical: 12 } as const;

/**
 * Positions use start and end instead of left and right, so they follow the reading direction.
 * Boxes in the grid have a basis of 40%: two fit side by side and grow to fill the row, a third
 * would need 120% and wraps, and wideBox takes a row alone. The tab's radius of 22 is half its
 * minimum height of 44, which makes its ends round. The dim colour is a function, so it isn't read
 * from the theme when the module loads. The margin of toTheEdges is the negative of content's side
 * padding and cancels it.
 */
export const styles = StyleSheet.create({
  sheet: { flex: 1, borderTopStartRadius: 16, borderTopEndRadius: 16 },
  screen: { flex: 1 },
  toast: { top: 60 },

  header: {
    position: "absolute",
    zIndex: 1,
    top: 0,
    start: 0,
    end: 0,
    borderBottomWidth: 1,
    borderColor: "$borderColor",
  },
  dim: { ...fill, backgroundColor: () => ThemeManager.colors.whiteColor(0.7) },
  headerRow: { ...line, gap: 0, minHeight: 56, paddingHorizontal: 8 },
  headerButton: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  headerIcon: { width: 20, height: 20 },
  headerText: { flex: 1, marginHorizontal: 8, fontSize: 17, fontWeight: "bold" },
  tabs: { gap: 8, paddingHorizontal: "$edgeSpacing" },
  tab: { ...frame, minHeight: 44, justifyContent: "center", paddingHorizontal: 16, borderRadius: 22 },
  selectedTab: { borderColor: "$accentColor", backgroundColor: "$lightBlueColor" },
  tabText: { fontSize: 14 },
  selectedTabText: { fontWeight: "bold", color: "$accentColor" },
  filters: { ...line, flexWrap: "wrap", paddingHorizontal: "$edgeSpacing", paddingVertical: 8 },
  search: { flexGrow: 1, flexShrink: 1, flexBasis: "110 * $textScale", minHeight: 44 },
  year: { paddingHorizontal: 4 },

  content: {
    paddingHorizontal: "$edgeSpacing",
    paddingTop: 16,
    paddingBottom: "$safeAreaBottomSpacing + 24",
  },
  title: { marginBottom: 8, fontSize: 20, lineHeight: 28, fontWeight: "bold" },
  body: { marginBottom: 8 },
  bodyText: { fontSize: 15, lineHeight: 23 },
  subQuestions: { ...title, marginTop: 24, marginBottom: 4 },

  grid: { flexDirection: "row", flexWrap: "wrap", gap: 12, marginTop: 8 },
  box: { ...frame, flexGrow: 1, flexBasis: "40%", gap: 12, padding: 16 },
  wideBox: { flexBasis: "100%" },
  iconBox: {
    width: 48,
    height: 48,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 12,
    backgroundColor: "$ghostWhiteColor",
  },
  boxIcon: { width: 32, height: 32 },
  rows: { marginTop: 4 },
  row: { ...frame, ...row },
  answerRow: { marginTop: 0, paddingHorizontal: 0, borderWidth: 0, borderBottomWidth: 1, borderRadius: 0 },
  rowIcon: { width: 28, height: 28 },
  arrow: { width: 14, height: 14 },
  texts: { flexShrink: 1, flexGrow: 1, gap: 2 },
  elementTitle: title,
  answerTitle: { ...title, fontWeight: "normal" },
  subTitle: note,
  button: { minHeight: 48, marginTop: 12, borderRadius: 12 },
  feedbackButton: { ...frame, marginTop: 12, padding: 16, gap: 4 },

  question: { ...frame, marginTop: 12, paddingHorizontal: 16 },
  answeredQuestion: { borderColor: "$accentColor", backgroundColor: "$ghostWhiteColor" },
  questionHead: { ...line, minHeight: 56, paddingVertical: 12 },
  answer: { borderTopWidth: 1, borderColor: "$borderColor" },

  card: { ...frame, marginTop: 12, paddingVertical: 16 },
  cardHead: { ...line, justifyContent: "space-between", paddingHorizontal: 16 },
  orderNumber: { fontSize: 14 },
  semibold: { fontWeight: "600" },
  bold: { fontWeight: "bold" },
  express: { width: 64, height: 18 },
  description: { ...note, paddingHorizontal: 16 },
  tiles: { gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  toTheEdges: { marginHorizontal: "0 - $edgeSpacing" },
  tile: { width: 96 },
  largeTile: { width: 128 },
  picture: {
    width: 96,
    aspectRatio: "1 / $productBoxImageAspectRatio",
    borderRadius: 8,
    backgroundColor: "$ghostWhiteColor",
  },
  largePicture: { width: 128 },
  quantity: {
    position: "absolute",
    top: 4,
    end: 4,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    overflow: "hidden",
    fontSize: 12,
    backgroundColor: "$whiteColor",
  },
  brand: { marginTop: 6, fontSize: 12, fontWeight: "600" },
  itemTitle: { fontSize: 12, lineHeight: 17, color: "$charcoalGreyColor" },
  empty: { paddingVertical: 24 },
});
