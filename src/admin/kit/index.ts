export { AdminReadOnlyContext } from './read-only';
export { TEXT } from './text';

export { AdminListScreen } from './frame/admin-list-screen';
export { AdminScreen } from './frame/admin-screen';
export { AppBarAction } from './frame/app-bar-action';
export { RouteId } from './frame/route-id';

export { AdminBtn, type AdminBtnTone } from './controls/admin-btn';
export { AdminField, AdminInput, Field } from './controls/fields';
export { NumStepper } from './controls/num-stepper';
export { OptionChips, type ChipOption } from './controls/option-chips';
export { TogglePill } from './controls/toggle-pill';

export { ACard } from './display/a-card';
export { AdminStat, StatRow } from './display/admin-stat';
export { AgeBadge } from './display/age-badge';
export { CardError } from './display/card-error';
export { DetailRow } from './display/detail-row';
export { MoneyBar } from './display/money-bar';
export { UploadProgress } from './display/upload-progress';
export { UserTypeRow } from './display/user-type-row';

export { ConfirmModal } from './dialogs/confirm-modal';
export { ModalError } from './dialogs/modal-error';

export { ButtonRow, ListRow } from './lists/list-row';
export { CardLoader, EmptyNote, ReadGate } from './lists/read-gate';
export { figure, readFailure } from './lists/read-state';
export { useMatches, useSearch, type SearchTexts } from './lists/use-search';
