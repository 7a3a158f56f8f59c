import { Component } from "react";
import { TextInput as NativeTextInput, type TextInputProps } from "react-native";
import { ThemeManager } from "../../theme/ThemeManager";

/** A class, because forms reach the toolkit's own input through its member `ref`. */
export class TextInputDefault extends Component<TextInputProps> {
  ref: NativeTextInput | null = null;

  private keep = (input: NativeTextInput | null) => {
    this.ref = input;
  };

  override render() {
    const { style, ...rest } = this.props;
    return (
      <NativeTextInput {...rest} ref={this.keep} style={[ThemeManager.styles.baseTextInputStyle(), style]} />
    );
  }
}
