/*
 * Lists the terms of a cashback campaign in an overlay sheet. A picture and a heading stay in
 * place at the top, and the terms scroll beneath them, each with a bullet, an optional title and a
 * description. The component keeps no state: the terms come in as props, and the navigator is
 * handed on to the overlay.
 */
import { ScrollView, View } from "react-native";
import { SafeArea } from "../../device/SafeArea";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Overlay } from "../../kit/Overlay";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export interface CampaignTerm {
  title?: string;
  description: string;
}

interface TermsProps extends Pick<ScreenProps, "navigator"> {
  terms?: readonly CampaignTerm[];
}

/**
 * Terms that are left out become an empty list, so the picture and the heading still show. The
 * description is the React key of its row, so no two terms of one campaign may share it, while
 * titles may repeat or be missing.
 */
export const CashbackCampaignTermsScreen = ({ navigator, terms = [] }: TermsProps) => (
  <Overlay scrollsItself navigator={navigator} contentContainerStyle={styles.sheet}>
    {() => (
      <>
        <Image source={ThemeManager.images.cashbackCampaignTerms()} style={styles.picture} />
        <Text accessibilityRole="header" style={styles.title}>
          {I18n.t("cashback_campaign_terms")}
        </Text>
        <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.terms}>
          {terms.map(({ title, description }) => (
            <View key={description} style={styles.term}>
              <View style={styles.bullet} />
              <View style={styles.words}>
                {title ? <Text style={styles.termTitle}>{title}</Text> : null}
                <Text style={styles.description}>{description}</Text>
              </View>
            </View>
          ))}
        </ScrollView>
      </>
    )}
  </Overlay>
);

/**
 * The sheet takes at most nine tenths of the screen, 720 at a height of 800; longer terms scroll
 * inside it.
 */
const styles = StyleSheet.create({
  sheet: {
    maxHeight: "0.9 * $screenHeight",
    paddingTop: 50,
    // Where a safe area is required the spacing follows its inset, elsewhere it is 30.
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : 30),
  },
  picture: { alignSelf: "center", width: 120, height: 120 },
  title: { marginVertical: 16, textAlign: "center", fontSize: 18, fontWeight: "bold" },
  terms: { gap: 12, paddingHorizontal: 16 },
  term: { flexDirection: "row", gap: 10 },
  bullet: { width: 6, height: 6, marginTop: 7, borderRadius: 3, backgroundColor: "$charcoalGreyColor" },
  words: { flex: 1, gap: 2 },
  termTitle: { fontWeight: "bold" },
  description: { color: "$steelColor" },
});
