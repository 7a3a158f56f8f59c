/*
 * Loads a page by its address and draws its modules inside another screen. The state of the
 * request decides what is seen: `FeedbackView` gets it together with the error's message and a
 * button that loads again. Once there is a page, its sections are brought into one shape for
 * `ModuleRows`. By default a failed page draws nothing at all, so the host looks as if it had
 * never asked.
 */
import { View } from "react-native";
import { useAPI } from "../../../src/api/useAPI";
import type { CatalogListing, CatalogPageData } from "../../../src/catalog/CatalogPageData";
import { CatalogService } from "../../../src/catalog/CatalogService";
import type { CmsPage } from "../../../src/cms/CmsPage";
import { ModuleRows } from "../../../src/cms/ModuleRows";
import { I18n } from "../../../src/i18n/I18n";
import { FeedbackView } from "../../../src/kit/FeedbackView";
import { ScrollView } from "../../../src/kit/ScrollView";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { ScreenState } from "../../../src/store/states";
import { StyleSheet } from "../../../src/theme/StyleSheet";

interface Props {
  /** Of the page, such as "/page/autocheckout-activate". */
  url: string;
  navigator: ScreenNavigator;
  /**
   * The button for closing is drawn only where this is given, and closing itself is left to the
   * host.
   */
  onClose?: () => void;
  /** Nothing is said of a page that doesn't load. */
  hideErrorFeedback?: boolean;
}

/** Pages have their sections themselves, listings beside their tiles. */
function sectionsOf(page: CatalogPageData | null): CmsPage {
  // Before the page has come it is null; the empty object then leaves all three undefined.
  const { cms, results, data } = (page ?? {}) as Pick<CatalogListing, "cms" | "results"> & CmsPage;
  // The first that is neither null nor undefined is taken. An empty list counts as found, so an
  // empty `cms.data` wins over filled `results`.
  return { data: cms?.data ?? results ?? data };
}

/** The server's page, within another screen. */
export function GroceryCmsContent({ url, navigator, onClose, hideErrorFeedback = true }: Props) {
  // The address is the argument of the request, so a new `url` loads a new page in the same
  // component.
  const [page, state, message, , reload] = useAPI(CatalogService.getDynamicLoaderData, url);
  // Stands after the hook, which has to run in every rendering, and before the view, so that the
  // button for closing goes too.
  if (hideErrorFeedback && state === ScreenState.ERROR) return null;
  // The button stands outside `FeedbackView`, so the customer can also leave while an error is
  // shown. The rows are given as a function, so the sections aren't worked out before they are
  // asked for.
  return (
    <View style={styles.content}>
      {onClose ? (
        <Touchable accessibilityLabel={undefined} onPress={onClose} style={styles.close}>
          <Text allowFontScaling style={styles.closeText}>
            {I18n.t("common_cancel")}
          </Text>
        </Touchable>
      ) : null}
      <FeedbackView
        state={state}
        offsetHeader="none"
        errorView={{ message, buttonText: I18n.t("retry"), buttonAction: () => void reload() }}
      >
        {() => (
          <ScrollView
            offsetHeader="none"
            isKeyboardAware
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.rows}
          >
            <ModuleRows
              page={sectionsOf(page)}
              navigator={navigator}
              canonicalUrl={page?.canonical_url ?? ""}
            />
          </ScrollView>
        )}
      </FeedbackView>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  rows: { paddingBottom: 90, backgroundColor: "$whiteColor" },
  close: { alignSelf: "flex-end", marginTop: 27, marginEnd: 23, marginBottom: 9 },
  closeText: { fontSize: "$increasedBaseFont", color: "$grayColor" },
});
