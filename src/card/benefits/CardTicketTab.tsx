import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { leaveApp } from "@/platform/back";
import { withCommonContext } from "@/services/context";
import type { JTRTicket } from "@/services/session";
import { QrCode } from "@/ui/qr-code";
import { ScreenBase } from "@/ui/screen";

interface Props {
  /** Kept on the phone; given only while there is no network. */
  ticket: JTRTicket;
  qrBase64: string;
}

/** The public-transport ticket. */
class TicketTab extends ScreenBase<Props> {
  static componentName = "CardTicketTab";

  componentDidMount() {
    super.componentDidMount();
    Common.setScreenName("Ticket");
  }

  backPress = leaveApp;

  render() {
    return (
      <View style={styles.page}>
        <QrCode svg={this.props.qrBase64} size={290} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center" },
});

export const CardTicketTab = withCommonContext(TicketTab);
