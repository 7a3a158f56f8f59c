/*
 * Shows the customer's referrals page by page, under a summary of credits and friends. getPage
 * fetches a page and trims the later ones, usePages gathers the rows into entries and keeps the
 * page-wide facts in answer, and FeedbackView chooses between the error, the empty page and the
 * list. Reaching the end of the list asks for the next page, and the footer gets the same pages
 * object. The summary stays above the list, while the heading scrolls with the rows.
 */
import { useState } from "react";
import { View } from "react-native";
import { usePages } from "../../../../src/api/usePages";
import { I18n } from "../../../../src/i18n/I18n";
import { Collapsible } from "../../../../src/kit/Collapsible";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { FlatList } from "../../../../src/kit/FlatList";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import { NextPage } from "../../../../src/kit/NextPage";
import { Price } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { coveredStatusBar } from "../../../../src/navigation/coveredStatusBar";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { OfInstantCustomer } from "../../OfInstantCustomer";
import { BackArrow } from "../BackArrow";
import { BackButton } from "../BackButton";
import {
  type InstantReferral,
  type InstantReferralHistoryPage,
  InstantReferralsService,
} from "../InstantReferralsService";

/** What the first page says beside its friends holds for all of them. */
async function getPage(pageNo: number): Promise<{ data: InstantReferralHistoryPage }> {
  // A rejected request isn't caught here, so it goes on to usePages.
  const answer = await InstantReferralsService.getReferralHistory({ pageNo });
  // From page 2 on, the rows alone are kept: { referrals: [Sara], summary: {} } becomes {
  // referrals: [Sara] }, so its empty summary can't displace the 7 friends page 1 told of. A later
  // page's title, infoPopup and totalPages are dropped with it. Page 1 passes through whole, and
  // so does an answer without data.
  return pageNo > 1 && answer.data ? { data: { referrals: answer.data.referrals } } : answer;
}

/** Whom the customer has brought, and what came of it. */
export const InstantReferralHistoryScreen: ScreenComponent = ({ navigator }: ScreenProps) => (
  <OfInstantCustomer navigator={navigator} onClose={() => void navigator.pop()} isPushed>
    <Referrals navigator={navigator} />
  </OfInstantCustomer>
);

// The page asks FeedbackView for no header offset and leaves the gap at the top to the margin of
// BackArrow.
InstantReferralHistoryScreen.options = coveredStatusBar;

/**
 * A component of its own inside OfInstantCustomer, so that its hooks, and with them the first
 * request, start when that wrapper renders its children and not before.
 */
function Referrals({ navigator }: Pick<ScreenProps, "navigator">) {
  // The second function picks the rows out of a page; a page may come without any, as referrals is
  // optional.
  const pages = usePages<InstantReferralHistoryPage, InstantReferral>(getPage, ({ referrals }) => referrals);
  const { answer, entries, screenState, message, load, loadNextPage } = pages;
  return (
    <View style={styles.page}>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        emptyView={{
          isVisible: entries.length === 0,
          // Shown in place of the children below, so a customer without friends sees no summary of
          // zeros.
          renderCustomView: () => <NobodyYet navigator={navigator} />,
        }}
        errorView={{
          message,
          buttonText: I18n.t("retry"),
          buttonAction: () => void load(),
          renderChildren: () => <BackButton navigator={navigator} />,
        }}
      >
        {() => (
          <>
            <BackArrow navigator={navigator} />
            <Summary navigator={navigator} summary={answer?.summary} />
            <FlatList
              data={entries}
              keyExtractor={({ title }, index) => `${title} ${index}`}
              offsetHeader="none"
              estimatedItemSize={64}
              ListHeaderComponent={<Heading {...answer} />}
              onEndReached={() => void loadNextPage()}
              ListFooterComponent={<NextPage pages={pages} />}
              renderItem={({ item, index }) => (
                <View style={[styles.row, index < entries.length - 1 && styles.divided]}>
                  <HtmlView value={item.title} stylesheet={{ p: styles.name }} />
                  <Text allowFontScaling style={styles.text}>
                    {item.subtitle}
                  </Text>
                </View>
              )}
            />
          </>
        )}
      </FeedbackView>
    </View>
  );
}

/**
 * Brings its own back arrow, because the one above the summary isn't drawn while the list is
 * empty.
 */
const NobodyYet = ({ navigator }: { navigator: ScreenNavigator }) => (
  <>
    <BackArrow navigator={navigator} />
    <View style={styles.empty}>
      <Text allowFontScaling accessibilityRole="header" style={styles.emptyTitle}>
        {I18n.t("instant_empty_referrals_title")}
      </Text>
      <Text allowFontScaling style={styles.emptyText}>
        {I18n.t("instant_empty_referrals_message")}
      </Text>
    </View>
  </>
);

interface SummaryProps {
  navigator: ScreenNavigator;
  /**
   * Undefined as long as there is no answer, or when the server sends no summary.
   */
  summary: InstantReferralHistoryPage["summary"];
}

/**
 * The default makes a missing summary readable: the credits then reach Price as undefined, and the
 * number of friends shows as 0.
 */
function Summary({ navigator, summary = {} }: SummaryProps) {
  // The tabs are hidden for the pushed screen, and drawBehind lets it use the room they took.
  const showWallet = () =>
    void oneAtATime(navigator).push({
      screen: "zarn.WalletScreen",
      options: { bottomTabs: { visible: false, drawBehind: true } },
    });
  // Two halves of equal width. Just the label under the credits reacts to touch; the right one
  // borrows the link style in a plain View, so that both labels have the same minimum height of 32
  // and line up.
  return (
    <View style={styles.summary}>
      <View style={styles.half}>
        <Price price={summary.creditsEarned} adjustsFontSizeToFit style={styles.sum} />
        <Touchable accessibilityLabel={undefined} onPress={showWallet} style={styles.link}>
          <Text allowFontScaling style={[styles.under, styles.underlined]}>
            {I18n.t("instant_credits_earned")}
          </Text>
        </Touchable>
      </View>
      <View style={styles.half}>
        <Text style={styles.sum}>{summary.totalReferrals ?? 0}</Text>
        <View style={styles.link}>
          <Text allowFontScaling style={styles.under}>
            {I18n.t("instant_total_referrals")}
          </Text>
        </View>
      </View>
    </View>
  );
}

/** The name of the list, and what there is to know about it. */
function Heading({ title, infoPopup }: InstantReferralHistoryPage) {
  // Closed at first. The icon switches it both ways, while a tap on the opened text closes it.
  const [isOpen, setOpen] = useState(false);
  // Both are functions; the one that fits isOpen is called at render, giving a closing icon while
  // the text is open.
  const { instantAlertGray, instantModalClose } = ThemeManager.icons;
  // This has to stay below useState: the title may arrive in a later render, and React needs the
  // same hooks in the same order each time. Without a title the explanation isn't shown either, as
  // its button sits in the title's row.
  if (!title) return null;
  return (
    <View style={styles.heading}>
      <View style={styles.headingRow}>
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {infoPopup ? (
          <Touchable
            accessibilityLabel={I18n.t("instant_about_this_list")}
            aria-expanded={isOpen}
            onPress={() => setOpen(!isOpen)}
            style={styles.infoButton}
          >
            <Image source={isOpen ? instantModalClose() : instantAlertGray()} style={styles.icon} />
          </Touchable>
        ) : null}
      </View>
      <Collapsible isCollapsed={!isOpen}>
        <Touchable accessibilityLabel={undefined} onPress={() => setOpen(false)} style={styles.info}>
          <Text allowFontScaling style={styles.text}>
            {infoPopup}
          </Text>
        </Touchable>
      </Collapsible>
    </View>
  );
}

/**
 * Values that begin with $ are names for the app's own StyleSheet to resolve, and plain React
 * Native wouldn't know them. The divided style goes on each row but the last: of 3 entries, those
 * at index 0 and 1 get a line. When a further page arrives, the row that was last gets its line
 * too.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "$whiteColor" },
  summary: {
    flexDirection: "row",
    margin: "$edgeSpacing",
    marginTop: 4,
    paddingVertical: 16,
    borderRadius: 14,
    backgroundColor: "$instantCTAColor",
  },
  half: { flex: 1, alignItems: "center", paddingHorizontal: 8 },
  sum: { fontSize: 20, fontWeight: "bold", color: "$whiteColor" },
  link: { minHeight: 32, justifyContent: "center" },
  under: { textAlign: "center", fontSize: 13, color: "#D9D5EA" },
  underlined: { textDecorationLine: "underline" },
  heading: { paddingHorizontal: "$edgeSpacing", paddingBottom: 4 },
  headingRow: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", minHeight: 44 },
  title: { flexShrink: 1, fontSize: 17, fontWeight: "bold", color: "$instantCTAColor" },
  infoButton: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  icon: { width: 18, height: 18 },
  info: { padding: 12, borderRadius: 10, backgroundColor: "$instantLightGrayColor" },
  row: { gap: 2, marginHorizontal: "$edgeSpacing", paddingVertical: 12 },
  divided: { borderBottomWidth: 1, borderBottomColor: "$instantProductBoxBorderGray" },
  name: { fontSize: 16, color: "$instantCTAColor" },
  text: { fontSize: 14, lineHeight: 20, color: "$instantGrayColor" },
  empty: { flex: 1, justifyContent: "center", gap: 8, padding: 32 },
  emptyTitle: { textAlign: "center", fontSize: 22, fontWeight: "bold", color: "$instantCTAColor" },
  emptyText: { textAlign: "center", fontSize: 15, lineHeight: 22, color: "$instantGrayColor" },
});
