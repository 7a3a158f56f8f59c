/*
 * Shows one page of help that arrives ready in the props, with up to two buttons beneath it. Both
 * buttons go through GroceryUtils.handleHelpCenterActions, as the options of the help centre do.
 * The only waiting here is for useComplaintStep, which covers the page while an issue is being
 * reported.
 */
import { ScrollView } from "react-native";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { ScreenState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import { GroceryModal } from "../../GroceryModalHeader";
import { GroceryUtils } from "../../GroceryUtils";
import { OfGroceryCustomer } from "../../OfGroceryCustomer";
import { GroceryButton, ScreenFooter } from "../../ScreenFooter";
import type { GroceryHelpButton, GroceryHelpContent } from "../GroceryHelpCenterContent";
import { useComplaintStep } from "../useComplaintStep";

/**
 * Has to fit the passProps that the help centre pushes. headerTitle is the title of that list,
 * while the page's own title is in content and stands above the text.
 */
export interface GroceryHelpDetailScreenProps extends ScreenProps {
  content: GroceryHelpContent;
  orderNr: string;
  headerTitle?: string;
}

/** The first paragraph stands without its tags, which would set it apart from the heading. */
const withoutFirstParagraph = (html: string) =>
  html.startsWith("<p>") ? html.replace("<p>", "").replace("</p>", "") : html;

/** One page of help, and what can be done from there. */
export const GroceryHelpDetailScreen = (props: GroceryHelpDetailScreenProps) => (
  <OfGroceryCustomer navigator={props.navigator} headerTitle={props.headerTitle} shouldRenderBackButton>
    <HelpDetail {...props} />
  </OfGroceryCustomer>
);

/**
 * Kept apart from the exported component so that its hooks run only once OfGroceryCustomer renders
 * its children.
 */
function HelpDetail(props: GroceryHelpDetailScreenProps) {
  const { navigator, content, orderNr, headerTitle } = props;
  const customerCareNumber = useAppSelector(({ settings }) => settings.customerCareNumber);
  // No failure callback is given, unlike in the help centre: the page needs no load, so it simply
  // comes back when the step ends.
  const { isLoading, reportIssue } = useComplaintStep(navigator, orderNr);
  const buttons = present(content.buttons);
  // Missing buttons are dropped before counting. Of two, the first becomes the text link and the
  // second the main button; with a single one, link stays undefined and that one is the main
  // button. With none, the footer stays empty.
  const [link, main] = buttons.length === 2 ? buttons : [undefined, buttons[0]];
  const act = ({ action }: GroceryHelpButton) =>
    GroceryUtils.handleHelpCenterActions(action, reportIssue, customerCareNumber, navigator);
  // The state is never ERROR, since the content is already here. Only the first pair of paragraph
  // tags goes from the text: "<p>One</p><p>Two</p>" becomes "One<p>Two</p>", and a text that
  // starts with anything else is shown unchanged.
  return (
    <GroceryModal navigator={navigator} headerTitle={headerTitle} shouldRenderBackButton>
      <FeedbackView state={isLoading ? ScreenState.RELOADING : ScreenState.SUCCESS} offsetHeader="none">
        {() => (
          <>
            <ScrollView contentContainerStyle={styles.content}>
              <Text allowFontScaling accessibilityRole="header" style={styles.title}>
                {content.title}
              </Text>
              <HtmlView
                value={withoutFirstParagraph(content.bodyText ?? "")}
                stylesheet={{ p: styles.text }}
              />
            </ScrollView>
            <ScreenFooter style={styles.footer}>
              {link ? (
                <Touchable accessibilityLabel={undefined} onPress={() => act(link)}>
                  <Text allowFontScaling style={styles.link}>
                    {link.text}
                  </Text>
                </Touchable>
              ) : null}
              {main ? <GroceryButton title={main.text} onPress={() => act(main)} /> : null}
            </ScreenFooter>
          </>
        )}
      </FeedbackView>
    </GroceryModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: "$edgeSpacing" },
  title: { fontSize: 18, lineHeight: 25, fontWeight: "bold" },
  text: { fontSize: 15, lineHeight: 22 },
  footer: { gap: 16, borderTopWidth: 0 },
  link: { fontSize: 14, fontWeight: "bold", textAlign: "center", color: "$accentColor" },
});
