import { expect, test } from "vitest";
import { StyleSheets } from "./StyleSheets";

test("sheets follow their variables, and keep their rules between builds", () => {
  let edge = 16;
  const family = new StyleSheets<"edge" | "width" | "ink">(() => ({
    $edge: edge,
    $width: 375,
    $ink: "#111",
  }));
  const styles = family.create({
    $gap: () => edge / 4,
    $ink: "#222",
    card: { width: "$width - 2 * ($edge + $gap)", color: "$ink", height: "100%", flex: () => 1 },
  });
  const before = styles.card;
  expect(before).toEqual({ width: 335, color: "#222", height: "100%", flex: 1 });
  expect(styles.card).toBe(before);
  edge = 20;
  family.build();
  expect(styles.card.width).toBe(325);
});

test("wrong variables and properties do not compile", () => {
  const family = new StyleSheets<"edge">(() => ({ $edge: 1 }));
  // @ts-expect-error there is no such variable
  family.create({ a: { width: "$edgy + 2" } });
  // @ts-expect-error nor may a sheet's own variable name it
  family.create({ $gap: "$edgy * 2", a: { width: "$gap" } });
  // @ts-expect-error there is no such style property
  family.create({ a: { widht: 2 } });
  // @ts-expect-error a width is no such text
  family.create({ a: { flexDirection: "sideways" } });
  family.create({
    a: { flexDirection: "row", transform: [{ translateX: 2 }], shadowOffset: { width: 1, height: 1 } },
  });
});
