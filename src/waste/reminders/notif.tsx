import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { Modes } from "@/ui/modes";
import { LayoutStyles } from "@/ui/styles";
import { WastesNotifResign } from "./resign";
import { WastesNotifSubscribe } from "./subscribe";

/** Messages before the lorry comes: for whom to send them, and for whom no more. */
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
