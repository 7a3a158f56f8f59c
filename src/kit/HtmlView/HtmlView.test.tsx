/*
 * Renders HtmlView into a DOM and checks that unwanted markup leaves only text, which link
 * addresses open, and where lines end. Everything goes through the component, so parsing,
 * filtering and drawing are tested together. The parser has to be provided before these tests run:
 * without it tags are merely stripped, and no link could be pressed.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { HtmlView } from "./HtmlView";

const draw = (value?: string) => render(<HtmlView value={value} onLinkPress={() => undefined} />).container;

// Each row pairs a fragment with the text that must be left. In the second, the inner tag is
// swallowed by the odd name of the outer one, so the script's body stays behind as mere letters.
test.each([
  ["<script>alert(1)</script>Deal", "Deal"],
  ["<scr<script>ipt>alert(1)</script>Deal", "ipt>alert(1)Deal"],
  ["<style>*{display:none}</style>Deal", "Deal"],
  ['<iframe src="https://evil.example"></iframe>Deal', "Deal"],
  ['<svg onload="alert(1)"><text>x</text></svg>Deal', "Deal"],
  ["<math><mtext>x</mtext></math>Deal", "Deal"],
  ['<b onclick="alert(1)" style="position:fixed">Deal</b>', "Deal"],
  ['<img src=x onerror="alert(1)">Deal', "Deal"],
  ['<img src="javascript:alert(1)">Deal', "Deal"],
  ['<form action="https://evil.example"><input name="card"><button>Deal</button></form>', "Deal"],
  ["&lt;script&gt;alert(1)&lt;/script&gt;", "<script>alert(1)</script>"],
  ["<!-- <b>x</b> -->Deal</p></container><b>!", "Deal!"],
])("%s is text and nothing else", (fragment, text) => {
  const container = draw(fragment);
  expect(container.textContent?.trim()).toBe(text);
  // The text alone would not reveal a leftover element or handler, so the DOM is searched as well.
  // Even img must be absent, because no source in these rows is a web address.
  expect(
    container.querySelector("script,style,iframe,svg,math,form,input,button,img,[onclick],[onerror]"),
  ).toBeNull();
});

// Here true means that the address arrives unchanged, false that nothing opens, and a string is
// the altered address that must arrive: "deals" gets its slash and becomes "/deals".
test.each<[string, opens: boolean | string]>([
  ["https://shop.example/a", true],
  ["HTTP://shop.example", true],
  ["mailto:care@shop.example", true],
  ["tel:+97140000000", true],
  ["zarn://cart", true],
  ["/return-policy", true],
  ["deals", "/deals"],
  ["deals/today?until=10:00#top", "/deals/today?until=10:00#top"],
  ["webview:https://shop.example/returns", true],
  ["webviewWithSession:https://shop.example/returns", true],
  ["webviewDeeplink:https://shop.example/returns", true],
  ["webview:javascript:alert(1)", false],
  ["addToCart://O1", false],
  ["zarnpayPWA://https://shop.example/pay", false],
  ["#terms", false],
  ["javascript:alert(1)", false],
  [" java\tscript:alert(1)", false],
  ["data:text/html,x", false],
  ["file:///etc/passwd", false],
  ["intent://x#Intent;end", false],
  ["//evil.example", false],
  ["/\\evil.example", false],
  ["https:evil.example", false],
  ["", false],
])("the link %j opens: %j", (address, opens) => {
  const open = vi.fn();
  render(<HtmlView value={`<a href="${address}">Terms</a>`} onLinkPress={open} />);
  fireEvent.click(screen.getByText("Terms"));
  fireEvent.keyDown(screen.getByText("Terms"), { key: "Enter" });
  // A click and the Enter key must do the same, so an allowed address is recorded twice and a
  // refused one not at all.
  const opened = opens === true ? address : opens;
  expect(open.mock.calls).toEqual(opened ? [[opened], [opened]] : []);
});

test("line feeds vanish, breaks and blocks end a line, and lists are marked", () => {
  // The line feed is removed without leaving a space, hence "OneTwo".
  expect(draw("One\nTwo<br>Three").textContent).toBe("OneTwo\nThree");
  expect(draw("<p>One</p><p>Two</p>").textContent).toBe("One\nTwo");
  expect(draw("Buy:<ol><li>One</li><li>Two</li></ol>").textContent).toBe("Buy:\n1. One\n2. Two");
  expect(draw(undefined).textContent).toBe("");
});
