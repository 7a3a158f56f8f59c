/*
 * Runs the real key and pointer listeners against a small page: a scrolling list of products with
 * a button below it. The listeners sit on the document and are added once, so they outlast the
 * body that is replaced before each test.
 */
import { fireEvent, screen } from "@testing-library/react";
import { beforeAll, beforeEach, expect, test } from "vitest";
import { offerToSkip } from "./skipPage";

/**
 * From Product 1, ten products follow. The last has index 9, which reaches the limit of 8, so the
 * list counts as long even without layout.
 */
const products = Array.from({ length: 12 }, (_, index) => `<button>Product ${index}</button>`).join("");
const page = (more = "") =>
  `<section data-screen="Home"><div ${more}><div style="overflow-y: auto">${products}</div><button>View cart</button></div></section>`;
const button = (name: string) => screen.getByRole("button", { name });
const focused = () => document.activeElement?.textContent;
const press = (key: string) => fireEvent.keyDown(document.activeElement ?? document.body, { key });

beforeAll(offerToSkip);
beforeEach(() => {
  document.body.innerHTML = page();
  button("Product 1").focus();
});

test("after a press the bar below is one key away, and the next product another one", () => {
  press("Enter");
  press("Tab");
  fireEvent.click(button("Skip to the bar below"));
  expect(focused()).toBe("View cart");

  button("Product 1").focus();
  press("Enter");
  press("Tab");
  press("Tab");
  expect(focused()).toBe("Product 2");
  expect(document.querySelector(".nav-skip")).toBeNull();
});

test.each([
  ["who has moved on since", () => press("ArrowDown")],
  ["who uses fingers, too", () => fireEvent.pointerDown(document.body)],
  [
    "who is in a sheet",
    () => {
      document.body.innerHTML = page('aria-modal="true"');
      button("Product 1").focus();
      press("Enter");
    },
  ],
])("%s isn't held up", (_, move) => {
  press("Enter");
  move();
  press("Tab");
  // A simulated Tab moves no focus by itself, so staying on Product 1 means that nothing was
  // offered.
  expect(focused()).toBe("Product 1");
});

test("a finger beside it takes it away", () => {
  press("Enter");
  press("Tab");
  expect(focused()).toMatch(/Skip/);
  fireEvent.pointerDown(button("Product 5"));
  expect(document.querySelector(".nav-skip")).toBeNull();
});
