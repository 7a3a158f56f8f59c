/*
 * Shows the category tree in the gallery, with the chosen code held in state because the tree
 * keeps none itself.
 */
import { useState } from "react";
import type { Story } from "../../kit/gallery";
import { CategoriesTree } from "./CategoriesTree";

const tree = {
  code: "home",
  name: "Home",
  children: [
    { code: "kitchen", name: "Kitchen", children: [{ code: "pans", name: "Pans" }] },
    { code: "sofas", name: "Sofas" },
  ],
};

function Example() {
  // "pans" lies two levels down, so both Home and Kitchen start open.
  const [selected, setSelected] = useState("pans");
  return <CategoriesTree lastItem category={tree} selectedCategory={selected} selectCategory={setSelected} />;
}

export default {
  title: "CategoriesTree",
  states: [{ name: "Open to the chosen one", render: () => <Example /> }],
} satisfies Story;
