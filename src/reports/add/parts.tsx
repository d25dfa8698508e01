import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { AppButton } from "@/ui/app-button";
import { LayoutStyles } from "@/ui/styles";

/** A step's page: what is in it scrolls, its button always shows. */
export function StepPage({ children, onNext }: { children: ReactNode; onNext?: () => void }) {
  return (
    <>
      <ScrollView
        style={styles.scroll}
        contentContainerStyle={[styles.contents, LayoutStyles.get().fieldsContainer]}
        keyboardShouldPersistTaps="handled"
      >
        {children}
      </ScrollView>
      {onNext && (
        <View style={[styles.foot, LayoutStyles.get().fieldsContainer]}>
          <NextButton onNext={onNext} />
        </View>
      )}
    </>
  );
}

export function NextButton({ onNext, isBusy }: { onNext: () => void; isBusy?: boolean }) {
  const { t } = useLang("common");
  return <AppButton text={t.text("next").toUpperCase()} onPress={onNext} loading={isBusy} />;
}

const styles = StyleSheet.create({
  scroll: { flex: 1 },
  contents: { paddingTop: 16, paddingBottom: 24 },
  foot: { paddingBottom: 8 },
});
