import type { PictureName } from "@assets/pictures";
import { type ReactElement, type Ref, useEffect, useId, useImperativeHandle, useRef, useState } from "react";
import {
  AppState,
  Keyboard,
  Pressable,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
} from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { useErrorInSight, useTypedInSight } from "../form/form-scroll";
import { useNextStop, useStop } from "../form/keyboard-way";
import { useIsResting } from "../form/resting";
import { Icon } from "../icon";
import { sharedStyles } from "../styles";
import { Text } from "../text";
import { Frame } from "./frame";
import { named } from "./named";
import { type FormText, useFieldText } from "./text";

interface Props {
  /** The text. Outside of a form, the page keeps it: `onChange` says what it is now. */
  value?: string | FormText;
  onChange?: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  /** Putting the keyboard away doesn't count as leaving the field: the user may want to see what is below it. */
  staysWithoutKeyboard?: boolean;
  /** What the phone draws, to give it the focus or take it away. */
  onRef?: Ref<TextInput>;
  /** The label. It moves into the outline when there is text. */
  placeholder?: string;
  /** What screen readers call it, if its label is clear only beside what stands above. */
  name?: string;
  noPlaceholder?: boolean;
  /** A text, or what a request failed with. */
  error?: unknown;
  /** At the start of the field: a picture, or something of the same size. */
  icon?: PictureName | ReactElement;
  keyboardType?: TextInputProps["keyboardType"];
  maxLength?: number;
  /** Hides the text and offers an eye to see it. */
  secureTextEntry?: boolean;
  readonly?: boolean;
  /** Makes a text smaller that is too long: in a field that takes no touch it can't be scrolled. */
  shrinks?: boolean;
  formatText?: (text: string) => string;
  multiline?: boolean;
  multilineHeight?: number;
  paddingRight?: number;
  /** What the phone may fill in. Use "none" if the field is about somebody else than the phone's owner. */
  textContentType?: TextInputProps["textContentType"];
  /** The colour of the eye. */
  tintColor?: string;
}

const HEIGHT = 56;
const FONT_SIZE = 16;
const SMALLEST_FONT_SIZE = 13;
/** How wide a letter is on average, as a part of its size. */
const LETTER = 0.52;

/** An outlined text field, with its label in the outline. In a form, `form.field` gives it its properties. */
export function TextField(props: Props) {
  const { value = "", placeholder = "", icon, multiline, secureTextEntry } = props;
  const isResting = useIsResting();
  const readonly = props.readonly || isResting;
  const { theme, themeStyles } = useCurrentTheme();
  const { buttonColors, fontColors, shapes } = themeStyles;
  const text = useFieldText(value);
  const input = useRef<TextInput>(null);
  useImperativeHandle(props.onRef, () => input.current as TextInput, []);
  const [focused, setFocused] = useState(false);
  const [hidden, setHidden] = useState(true);
  const [width, setWidth] = useState(0);
  const errorId = useId();
  const endsWithKeyboard = focused && Boolean(props.onBlur) && !props.staysWithoutKeyboard;
  useEffect(() => {
    if (!endsWithKeyboard) return;
    // Android itself doesn't leave the field. The keyboard also goes when another app comes in front.
    const listener = Keyboard.addListener(
      "keyboardDidHide",
      () => AppState.currentState === "active" && input.current?.blur(),
    );
    return () => listener.remove();
  }, [endsWithKeyboard]);

  const error = props.error ? String(props.error).trim() : "";
  useErrorInSight(input, props.error);
  useTypedInSight(input, focused);
  useStop(input, "next", !readonly, () => input.current?.focus());
  const nextStop = useNextStop(input);
  const errorColour = error && (theme === "day" ? fontColors.red : fontColors.redSoft);
  const height = multiline ? (props.multilineHeight ?? 60) : HEIGHT;
  const left = icon ? 54 : 24;
  const right = (secureTextEntry ? 54 : 24) + (props.paddingRight ?? 0);

  const fitting = (width - left - right) / (text.length * LETTER);
  const fontSize = props.shrinks ? Math.max(SMALLEST_FONT_SIZE, Math.min(FONT_SIZE, fitting)) : FONT_SIZE;

  // A keyboard puts a blank behind the address that it suggests, and the city doesn't know such an address.
  const isAddress = props.keyboardType === "email-address";
  const { formatText = isAddress ? withoutBlanks : undefined } = props;
  const onChangeText = (typed: string) => {
    const next = formatText ? formatText(typed) : typed;
    if (typeof value === "object") value.set(next);
    props.onChange?.(next);
  };
  return (
    <View style={[styles.container, sharedStyles.clipped]}>
      <View
        style={[{ height }, multiline && styles.multiline]}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        {width > 0 && (
          <Frame
            {...{ width, height, left, right }}
            colour={errorColour || (readonly ? shapes.semitransparentBorder : fontColors.mediumGray)}
            dashed={focused}
            label={props.noPlaceholder ? "" : placeholder}
            labelColour={errorColour || fontColors.gray}
            raised={focused || text !== ""}
          />
        )}
        {icon && (
          <View style={styles.icon}>
            {typeof icon === "string" ? (
              <Icon
                picture={icon}
                style={styles.picture}
                tintColor={props.readonly ? buttonColors.disabledGray : undefined}
              />
            ) : (
              icon
            )}
          </View>
        )}
        <TextInput
          ref={input}
          value={text}
          onChangeText={onChangeText}
          onFocus={() => {
            setFocused(true);
            props.onFocus?.();
          }}
          onBlur={() => {
            setFocused(false);
            props.onBlur?.();
          }}
          style={[
            styles.input,
            multiline && styles.lines,
            { color: fontColors.light, fontSize, paddingLeft: left, paddingRight: right },
          ]}
          allowFontScaling={false}
          selectionColor={fontColors.mediumGray}
          editable={!readonly}
          keyboardType={props.keyboardType ?? "default"}
          autoCapitalize={secureTextEntry || isAddress ? "none" : "sentences"}
          // A keyboard would correct, and learn, a password that the eye shows.
          autoCorrect={secureTextEntry ? false : undefined}
          maxLength={props.maxLength}
          multiline={multiline}
          {...(!multiline && nextStop)}
          secureTextEntry={secureTextEntry && hidden}
          textContentType={props.textContentType}
          autoComplete={autoComplete(props)}
          {...named(props.name ?? placeholder)}
          accessibilityHint={error || undefined}
          {...(error && describedBy(errorId))}
        />
        {secureTextEntry && (
          <Eye
            name={placeholder}
            isOpen={!hidden}
            onPress={() => setHidden(!hidden)}
            tintColor={props.tintColor}
          />
        )}
      </View>
      {error !== "" && (
        <Text id={errorId} aria-live="polite" style={[styles.error, { color: errorColour }]}>
          {error}
        </Text>
      )}
    </View>
  );
}

const withoutBlanks = (text: string) => text.replace(/\s/g, "");

interface EyeProps {
  /** The field's. */
  name: string;
  isOpen: boolean;
  onPress: () => void;
  tintColor?: string;
}

function Eye({ name, isOpen, onPress, tintColor }: EyeProps) {
  const { t } = useLang("common");
  return (
    <Pressable
      role="button"
      aria-label={`${t.text(isOpen ? "acc_hide" : "acc_show")}: ${name}`}
      style={styles.eye}
      onPress={onPress}
    >
      <Icon picture={isOpen ? "common/eye-off" : "common/eye"} style={styles.picture} tintColor={tintColor} />
    </Pressable>
  );
}

const autoCompletions: { [content in string]?: TextInputProps["autoComplete"] } = {
  username: "username",
  newPassword: "new-password",
  password: "current-password",
  name: "name",
  givenName: "given-name",
  familyName: "family-name",
  fullStreetAddress: "street-address",
  addressCity: "postal-address-locality",
  postalCode: "postal-code",
  none: "off",
};

/** The phone offers what it knows of its owner: an address for the e-mail field, a number for the phone's. */
function autoComplete({ textContentType, keyboardType }: Props): TextInputProps["autoComplete"] {
  const said = textContentType && autoCompletions[textContentType];
  if (said) return said;
  if (keyboardType === "email-address") return "email";
  if (keyboardType === "phone-pad") return "tel";
  return undefined;
}

/** A browser's screen reader finds the error by its id; a phone's reads the hint. */
const describedBy = (id: string) => ({ "aria-invalid": true, "aria-describedby": id }) as object;

const styles = StyleSheet.create({
  container: { width: "100%", minHeight: 75, paddingTop: 10 },
  multiline: { marginTop: 10, marginBottom: 20 },
  icon: { position: "absolute", left: 18, height: HEIGHT, justifyContent: "center" },
  input: {
    flex: 1,
    paddingVertical: 0,
    fontFamily: "overpassregular",
    outlineStyle: "none",
  } as object,
  // A long text scrolls away below the label, not through it.
  lines: { marginVertical: 10, paddingTop: 8, lineHeight: 20, textAlignVertical: "top" },
  eye: {
    position: "absolute",
    right: 8,
    height: "100%",
    width: 46,
    alignItems: "center",
    justifyContent: "center",
  },
  picture: { width: 24, height: 24 },
  error: {
    paddingTop: 4,
    paddingBottom: 6,
    paddingHorizontal: 24,
    fontSize: 13,
    lineHeight: 17,
  },
});
