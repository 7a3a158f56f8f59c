/*
 * Loads a page of the help, keeps the customer's answers and sends them as a complaint. The page
 * and the server's answer to a complaint both pass through setScreenData, which fills in first
 * values, splits off the sticky module and sets the navigation bar. Loading and sending share one
 * begin, so a result that is no longer the newest isn't put on the screen. Answers live inside the
 * modules themselves, as their value, and the form's validity is worked out from them on each
 * render.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { platform } from "../../../../platform";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../../src/api/showGenericError";
import { ScreenState } from "../../../../src/store/states";
import { present } from "../../../../src/utils/present";
import { useNewest } from "../../../../src/utils/useNewest";
import { withoutNulls } from "../../../../src/utils/withoutNulls";
import { FoodHelpModuleTypes } from "../../FoodConstants";
import { FoodHelpService } from "../../FoodHelpService";
import type { FoodHelpModuleData, FoodHelpPageData, FoodHelpValue } from "../FoodHelpPageData";
import { entriesOf, isStickyModule, validateForm, withFirstValue } from "../helpForm";
import type { FoodOrderHelpProps } from "./FoodOrderHelp";

interface Shown {
  screenState: ScreenState;
  message: string;
  screenTitle: string;
  modules: readonly FoodHelpModuleData[];
  /** Beneath the page. Of several only the first one shows. */
  stickyModule?: FoodHelpModuleData;
}

/** An answer to a complaint ends the way through the help: only its own button leads on, and at once. */
const responseOptions = {
  topBar: { visible: false, drawBehind: true, animate: false, height: 0 },
  popGesture: false,
  animations: { pop: { enabled: false } },
};

/** A page of the help with the customer's answers, until the server's response takes its place. */
export function useHelpPage({ navigator, orderNumber, screenCode }: FoodOrderHelpProps) {
  const begin = useNewest();
  const [uploads, setUploads] = useState(0);
  const [shown, setShown] = useState<Shown>({
    screenState: ScreenState.LOADING,
    message: "",
    screenTitle: "",
    modules: [],
  });

  // A missing page becomes an empty one, so a complaint answered with no data still takes the form
  // away. First values are set before the split, so the sticky module gets its own too.
  const setScreenData = (page: FoodHelpPageData | null | undefined, isResponse: boolean) => {
    const { title = "", modules } = withoutNulls(page ?? {});
    const all = present(modules).map(withFirstValue);
    // Only an answer to a complaint can take the way back away, and only if it holds a response
    // module with a button to go on. Any other page keeps its title and the swipe.
    const leadsOn = isResponse && all.some(({ type }) => type === FoodHelpModuleTypes.Response);
    platform.navigation.mergeOptions(
      navigator.componentId,
      leadsOn ? responseOptions : { topBar: { title: { text: title } }, popGesture: true },
    );
    setShown({
      screenState: ScreenState.SUCCESS,
      message: "",
      screenTitle: title,
      modules: all.filter((module) => !isStickyModule(module)),
      stickyModule: all.find(isStickyModule),
    });
  };

  // Also serves "Try again": the last modules stay in the state while only screenState changes.
  const getHelp = async () => {
    const isNewest = begin();
    setShown((last) => ({ ...last, screenState: ScreenState.LOADING }));
    try {
      const { data } = await FoodHelpService.getScreen(orderNumber, screenCode);
      // Thrown inside the try on purpose: an empty page then ends in the same error state as a
      // failed request, and can be asked for again.
      if (present(data?.data?.modules).length === 0) throw new Error("The page has no content");
      if (isNewest()) setScreenData(data.data, false);
    } catch (failure) {
      if (!isNewest()) return;
      const message = getDefaultApiError(failure);
      setShown((last) => ({ ...last, screenState: ScreenState.ERROR, message }));
    }
  };
  const open = useEffectEvent(() => void getHelp());
  useEffect(() => open(), []);

  const onModuleChange = (module: FoodHelpModuleData, value: FoodHelpValue) =>
    setShown((last) => {
      // The answer of an upload comes late: by then the module may have been answered anew.
      const isSame = (one: FoodHelpModuleData) =>
        one === module || (module.externalRef !== undefined && one.externalRef === module.externalRef);
      // Each change makes a new module object, so a callback from an older render holds one that
      // is no longer in the list and is matched by externalRef. Modules without a ref match by
      // identity alone, or all of them would take the same value.
      const change = (one: FoodHelpModuleData) => (isSame(one) ? { ...one, value } : one);
      return {
        ...last,
        modules: last.modules.map(change),
        stickyModule: last.stickyModule && change(last.stickyModule),
      };
    });

  // Counts instead of setting a flag: with two uploads running the count goes 2, 1, 0, and the
  // form opens only after the last. A failure is swallowed here so that the count goes down in any
  // case.
  const holdFor = async (upload: Promise<unknown>) => {
    setUploads((count) => count + 1);
    await upload.catch(() => undefined);
    setUploads((count) => count - 1);
  };

  const submitComplaint = async (link: string) => {
    const isNewest = begin();
    // Taken before the request, so the tracked data is just what was sent. The sticky module isn't
    // among these modules and adds no entry.
    const data = entriesOf(shown.modules);
    try {
      const answer = await FoodHelpService.submitComplaint(link, { screenCode, data });
      if (isNewest()) setScreenData(answer.data?.data?.data, true);
      AnalyticsZAT.track("help_form_submitted", { screenCode, data });
    } catch (failure) {
      // The form stays as it was, ready for another try. Since the failure ends here, the button's
      // await returns and it can be pressed again.
      showGenericError(getDefaultApiError(failure));
    }
  };
  // A running upload blocks the form even if its photo isn't required, or the complaint would go
  // without the address.
  const isFormValid = uploads === 0 && validateForm(shown.modules);
  return { ...shown, isFormValid, getHelp, onModuleChange, holdFor, submitComplaint };
}
