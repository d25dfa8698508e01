import { useLang } from "@/services/context";
import { AppButton } from "@/ui/button/app-button";

interface Props {
  /** All that the next step needs is there. */
  isReady: boolean;
  isSending?: boolean;
  onPress: () => unknown;
}

/** The way on, which looks as if it rested until it can be taken. */
export function SendButton({ isReady, isSending, onPress }: Props) {
  const { t } = useLang("common");
  return (
    <AppButton
      text={t.text("next").toUpperCase()}
      mode={isReady ? "blue" : "gray"}
      disabled={!isReady}
      loading={isSending}
      onPress={onPress}
    />
  );
}
