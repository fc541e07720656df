import { View } from 'react-native';

import { AdminInput, ConfirmModal, Field, ReasonDialog } from '@/admin/kit';
import { accountName } from '@/admin/shared/account-record';
import { useT } from '@/core/language/use-t';
import {
  IconAlertTriangle,
  IconCoins,
  IconShieldCheck,
  IconWallet,
  type IconComponent,
} from '@/design-system';

import { EditDialog } from './edit-dialog';
import type { AdminUserRow } from './records';
import type { UserActions } from './use-user-actions';

/** A dialog's body: the account's name, with the rest of the sentence attached to it. */
const about = (user: AdminUserRow | undefined, rest: string) => user && accountName(user) + rest;

export function UserDialogs({ actions }: { actions: UserActions }) {
  const t = useT();
  const { edit, suspend, restore, remove, wallet, points } = actions;

  return (
    <>
      <EditDialog dialog={edit} />
      <ReasonDialog
        dialog={suspend}
        icon={IconAlertTriangle}
        title={t('Хэрэглэгч түдгэлзүүлэх')}
        body={(user) => about(user, t('-ийн хандалтыг түр хязгаарлана.'))}
        placeholder={t('Шалтгаан (заавал биш)…')}
        confirmLabel={t('Түдгэлзүүлэх')}
        busyLabel={t('Илгээж байна…')}
      />
      <ConfirmModal
        {...restore.modal}
        icon={IconShieldCheck}
        title={t('Хэрэглэгч сэргээх')}
        body={about(restore.row, t('-ийн хандалтыг сэргээнэ.'))}
        confirmLabel={t('Сэргээх')}
        busyLabel={t('Сэргээж байна…')}
      />
      <ConfirmModal
        {...remove.modal}
        icon={IconAlertTriangle}
        title={t('Хэрэглэгч устгах')}
        body={about(
          remove.row,
          t(
            '-ийн мэдээлэл, гүйлгээ, түүхийг архивлаад үндсэн бүртгэлээс бүрмөсөн устгана. И-мэйл/утас чөлөөлөгдөж тухайн хүн дахин бүртгүүлэх боломжтой болно. Архивыг **Устгасан** жагсаалтаас үзнэ.',
          ),
        )}
        confirmTone="red"
        confirmLabel={t('Устгах')}
        busyLabel={t('Устгаж байна…')}
      />
      <AdjustmentDialog
        dialog={wallet}
        icon={IconWallet}
        title={t('Хэтэвч тохируулах')}
        effect={t('-ийн үлдэгдэлд гар аргаар залруулга хийнэ. Эерэг тоо нэмж, сөрөг тоо хасна.')}
        label={t('Дүн (₮, тэмдэгтэй бүхэл тоо)')}
        example={t('ж: 5000 эсвэл -5000')}
      />
      <AdjustmentDialog
        dialog={points}
        icon={IconCoins}
        title={t('Оноо тохируулах')}
        effect={t(
          '-ийн урамшууллын оноог гар аргаар залруулна. Эерэг тоо нэмж, сөрөг тоо хасна. Оноо бол мөнгө биш.',
        )}
        label={t('Оноо (тэмдэгтэй бүхэл тоо)')}
        example={t('ж: 100 эсвэл -100')}
      />
    </>
  );
}

interface AdjustmentDialogProps {
  dialog: UserActions['wallet' | 'points'];
  icon: IconComponent;
  title: string;
  /** Follows the account's name. */
  effect: string;
  /** The label and the placeholder of the amount. */
  label: string;
  example: string;
}

function AdjustmentDialog({ dialog, effect, label, example, ...head }: AdjustmentDialogProps) {
  const t = useT();

  return (
    <ConfirmModal
      {...dialog.modal}
      {...head}
      body={about(dialog.row, effect)}
      confirmLabel={t('Тохируулах')}
      busyLabel={t('Тохируулж байна…')}
    >
      <View>
        <Field label={label}>
          <AdminInput
            keyboardType="numbers-and-punctuation"
            placeholder={example}
            {...dialog.bind('amount')}
          />
        </Field>
        <Field label={t('Шалтгаан (заавал)')}>
          <AdminInput
            multiline
            placeholder={t('Залруулгын шалтгаан…')}
            {...dialog.bind('reason')}
          />
        </Field>
      </View>
    </ConfirmModal>
  );
}
