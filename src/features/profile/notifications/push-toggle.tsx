import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { UserProfile } from '@/core/identity/account';
import { useUserProfile } from '@/core/identity/use-auth';
import { useT } from '@/core/language/use-t';
import { setPushEnabled } from '@/core/push/calls';
import { useAction } from '@/core/use-action';
import { Card, Tap, ToggleTrack, useToast } from '@/design-system';
import { SP, TYPE, type Accent } from '@/design-system/theme';

/** The optimistic value after a press, kept until the account's document next changes. */
interface Choice {
  on: boolean;
  madeOver: UserProfile | null;
}

/** Whether the account wants push messages. It leaves the device's registration alone. */
export function PushToggle({ accent }: { accent: Accent }) {
  const t = useT();
  const toast = useToast();
  const { profile } = useUserProfile({ keepOnError: true });
  const [choice, setChoice] = useState<Choice>();
  const on = choice?.madeOver === profile ? choice.on : (profile?.pushEnabled ?? true);
  const title = t('Утсанд мэдэгдэл авах');

  async function flip() {
    setChoice({ on: !on, madeOver: profile });
    try {
      await setPushEnabled({ enabled: !on });
    } catch (failure) {
      setChoice(choice);
      throw failure;
    }
  }

  const { run, busy } = useAction(flip, 'Хадгалахад алдаа гарлаа.', { onError: toast.error });

  return (
    <Card flush>
      <Tap
        accessibilityRole="switch"
        aria-checked={on}
        aria-label={title}
        disabled={busy}
        onPress={() => run()}
        style={styles.row}
      >
        <View style={styles.texts}>
          <Text style={TYPE.strong}>{title}</Text>
          <Text style={TYPE.caption}>{t('Шинэ мэдэгдлийг утсанд шууд илгээнэ.')}</Text>
        </View>
        <ToggleTrack on={on} accent={accent} />
      </Tap>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SP.md, padding: 14 },
  texts: { flex: 1, gap: 2 },
});
