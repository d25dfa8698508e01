import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { Modes } from "@/ui/modes";
import { LayoutStyles } from "@/ui/styles";
import { WastesNotifResign } from "./resign";
import { WastesNotifSubscribe } from "./subscribe";

/** Reminders before the lorry comes: a form to order them, and one to end them. */
export function WastesNotif() {
  const { t } = useLang("wastes");
  const [form, setForm] = useState<"subscribe" | "resign">("subscribe");
  return (
    <View style={styles.page}>
      <View style={LayoutStyles.get().fieldsContainer}>
        <Modes
          modes={[
            { key: "subscribe", title: t.text("notif.subscr").toUpperCase() },
            { key: "resign", title: t.text("notif.resign").toUpperCase() },
          ]}
          chosen={form}
          onChoose={setForm}
        />
      </View>
      {form === "subscribe" ? <WastesNotifSubscribe /> : <WastesNotifResign />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 10 },
});
