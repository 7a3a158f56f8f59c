/*
 * Loads a picture and follows its progress in one screen state, which FeedbackView turns into what
 * the customer sees. The image's own load and error events move that state, and the share button
 * appears only after a successful load.
 */
import { useState } from "react";
import { platform } from "../../../../platform";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { Image } from "../../../../src/kit/Image";
import { ShareButton } from "../../../../src/kit/PDFViewerScreen";
import { ScreenState } from "../../../../src/store/states";
import { fill } from "../../../../src/theme/fill";

interface Props {
  url: string;
  title: string;
}

/** A photo of the server, which the customer can pass on. */
export function Photo({ url, title }: Props) {
  // Without a url there is nothing that could fire a load or error event, so the state starts at
  // ERROR. For the same reason the retry button leaves it there.
  const [screenState, setScreenState] = useState<ScreenState>(
    url ? ScreenState.RELOADING : ScreenState.ERROR,
  );
  // A rejected share is swallowed, so it neither shows an error nor surfaces as an unhandled
  // rejection.
  const share = () => void platform.sharing.open({ title, url }).catch(() => undefined);
  return (
    <FeedbackView
      state={screenState}
      offsetHeader="none"
      errorView={{ buttonAction: () => url && setScreenState(ScreenState.RELOADING) }}
    >
      {() => (
        <>
          <Image
            source={{ uri: url }}
            accessibilityLabel={title}
            resizeMode="contain"
            onLoad={() => setScreenState(ScreenState.SUCCESS)}
            onError={() => setScreenState(ScreenState.ERROR)}
            style={fill}
          />
          {screenState === ScreenState.SUCCESS ? <ShareButton onPress={share} /> : null}
        </>
      )}
    </FeedbackView>
  );
}
