import { ago } from '../../engine/clock';
import { changeSettings, setting } from '../../engine/settings';
import { withVersion } from '../../functions/staff/settings-versions';
import { ACCOUNTS } from '../accounts';

/** How the seeded settings came about: the shop began to deliver, and later raised its fee. */
export function seedSettingsHistory(): void {
  const byName = ACCOUNTS.admin.displayName;
  const shopDeliveryFeeMnt = setting('shopDeliveryFeeMnt');

  changeSettings({ shopDeliveryEnabled: undefined, shopDeliveryFeeMnt: undefined });
  withVersion({ byName, createdAt: ago({ days: 120 }) }, () =>
    changeSettings({ shopDeliveryEnabled: true, shopDeliveryFeeMnt: 3000 }),
  );
  withVersion({ byName, createdAt: ago({ days: 90 }) }, () =>
    changeSettings({ shopDeliveryFeeMnt }),
  );
}
