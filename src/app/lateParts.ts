// What shared components bring in parts, because the first home does without.
import "../kit/HtmlView/parser";
import "../kit/ProductBox/OtherProductBox";
