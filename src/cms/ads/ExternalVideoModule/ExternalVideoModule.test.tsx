/*
 * Renders the module with several addresses and ratios and checks what its web view is given, or
 * that none is drawn. The web view is a spy, cleared before each case so that lastCall belongs to
 * the current one.
 */
import { render } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform, type WebViewProps } from "../../../../platform";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { ThemeManager } from "../../../theme/ThemeManager";
import { ExternalVideoModule } from ".";

const WebView = vi.fn((_props: WebViewProps) => null);
beforeEach(() => {
  const platform = fakePlatform();
  providePlatform({ ...platform, views: { ...platform.views, WebView } });
  WebView.mockClear();
  vi.spyOn(ThemeManager.metrics, "screenWidth").mockReturnValue(360);
});

const page = "https://video.example/v";

// A case without a uri expects no web view. 56.25 per cent of 360 is 202.5, rounded down to 202.
// The string "0" counts as given and loads with no height, while the number 0 does not load.
test.each<[videoUrl: string | undefined, ratio: number | string | undefined, uri?: string, height?: number]>([
  [page, 56.25, `${page}?playsinline=1`, 202],
  [`${page}?id=7&playsinline=0#t=5`, "56.25%", `${page}?id=7&playsinline=0&playsinline=1#t=5`, 202],
  [page, "wide", `${page}?playsinline=1`, 0],
  [page, "0", `${page}?playsinline=1`, 0],
  [page, 0],
  [page, undefined],
  [undefined, 50],
  ["javascript:alert(1)", 50],
  ["data:text/html,<script>alert(1)</script>", 50],
  ["file:///etc/hosts", 50],
])("%s with the ratio %s loads %s, %s high", (videoUrl, ratio, uri, height) => {
  render(<ExternalVideoModule data={{ videoUrl, ratio }} />);
  const props = WebView.mock.lastCall?.[0];
  expect(props?.source).toEqual(uri && { uri });
  if (uri) expect(props?.style).toEqual({ width: 360, height });
});
