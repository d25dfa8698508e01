import { type ReactNode, useContext } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { AppButton } from "../button/app-button";
import { Icon } from "../icon";
import { FocusedPage } from "../screen/focus";
import { LayoutStyles } from "../styles";
import { FormScroll } from "./form-scroll";
import { KeyboardWay } from "./keyboard-way";
import { DoubtContext } from "./resting";

interface Props {
  /** Always shows, while the rest scrolls below it. */
  above?: ReactNode;
  children: ReactNode;
  /** Without it there is no "next" button. */
  onNext?: () => unknown;
  /** Adds a button that leads to the step before. The phone's back button does so anyway. */
  onBack?: () => unknown;
  /** What the buttons say, if not "back" and "next". */
  back?: string;
  next?: string;
  isBusy?: boolean;
  /** Drawn in place of the buttons for back and next. */
  buttons?: ReactNode;
}

/** The page of one step of a form: its content scrolls, and its buttons always show. */
export function StepPage({ above, children, onNext, onBack, back, next, isBusy, buttons }: Props) {
  const { t } = useLang("common");
  const isInDoubt = Boolean(useContext(DoubtContext));
  return (
    <FocusedPage>
      <KeyboardWay>
        <View style={styles.page}>
          {above}
          <FormScroll
            style={styles.page}
            pageStyle={[styles.contents, LayoutStyles.get().fieldsContainer]}
            hasFoot={Boolean(buttons || onNext)}
            isResting={isBusy || isInDoubt}
          >
            {children}
          </FormScroll>
          {buttons && <View style={[styles.foot, LayoutStyles.get().fieldsContainer]}>{buttons}</View>}
          {onNext && (
            <View style={[styles.foot, LayoutStyles.get().fieldsContainer]}>
              {onBack && (
                <AppButton
                  mode="framed"
                  text={(back ?? t.text("back1")).toUpperCase()}
                  onPress={onBack}
                  disabled={isBusy}
                  style={styles.button}
                />
              )}
              <View style={styles.button}>
                <NextButton text={next} onNext={onNext} isBusy={isBusy} />
              </View>
            </View>
          )}
        </View>
      </KeyboardWay>
    </FocusedPage>
  );
}

interface NextProps {
  /** For the last step, which leads to no other one: what the button does there. */
  text?: string;
  onNext: () => unknown;
  isBusy?: boolean;
}

export function NextButton({ text, onNext, isBusy }: NextProps) {
  const { t } = useLang("common");
  const settle = useContext(DoubtContext);
  const arrow = <Icon picture="common/arrow-right" style={styles.arrow} tintColor="#ffffff" />;
  return (
    <AppButton
      text={(text ?? t.text("next")).toUpperCase()}
      icon={text ? undefined : arrow}
      onPress={settle ? () => settle(onNext) : onNext}
      loading={isBusy}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  contents: { paddingTop: 16, paddingBottom: 24 },
  foot: { flexDirection: "row", gap: 12, paddingBottom: 8 },
  button: { flex: 1, width: "auto" },
  arrow: { width: 18, height: 18 },
});
