export { AdminReadOnlyContext } from './read-only';
export { TEXT } from './text';

export { AdminListScreen } from './frame/admin-list-screen';
export { AdminScreen } from './frame/admin-screen';
export { AppBarAction } from './frame/app-bar-action';
export { NoRecordScreen } from './frame/no-record-screen';

export { AdminBtn, SaveBtn, type AdminBtnTone } from './controls/admin-btn';
export { AdminField, AdminInput, Field } from './controls/fields';
export { NumStepper } from './controls/num-stepper';
export { OptionChips, type ChipOption } from './controls/option-chips';
export { TogglePill } from './controls/toggle-pill';

export { ACard } from './display/a-card';
export { AdminStat, StatGrid } from './display/admin-stat';
export { AgeBadge } from './display/age-badge';
export { CardError } from './display/card-error';
export { ContactLinks } from './display/contact-links';
export { DetailRow } from './display/detail-row';
export { SignedPhoto } from './display/signed-photo';
export { UploadProgress } from './display/upload-progress';

export { ConfirmModal } from './dialogs/confirm-modal';
export { ModalError } from './dialogs/modal-error';
export { ReasonDialog, useReasonDialog, type ReasonDialogState } from './dialogs/reason-dialog';
export { useRecordDialog, type RecordDialog } from './dialogs/use-record-dialog';

export { ButtonRow, ListRow } from './lists/list-row';
export { CardLoader, EmptyNote, ReadGate } from './lists/read-gate';
export { figure, readFailure, readMessage } from './lists/read-state';
export { findMatches, useMatches, useSearch, type SearchTexts } from './lists/use-search';
export { RowsCard } from './lists/rows-card';

export { InboxCard } from './inbox/inbox-card';
export { InboxScreen } from './inbox/inbox-screen';
export { ALL } from './inbox/status-chips';
export { useStatusFilter } from './inbox/use-status-filter';

export { useCsvExport } from './actions/use-csv-export';
export { usePageError, type PageError } from './actions/use-outcome';
export { useStaffAction } from './actions/use-staff-action';
export { useRowAction } from './actions/use-row-action';

export { DeleteDialog } from './editor/delete-dialog';
export { EditorCard } from './editor/editor-card';
export { CoverField, FlagField, FlagSwitch } from './editor/editor-fields';
export { EditorRow, RowSwitch, type RowHandlers } from './editor/editor-row';
export { EditorScreen } from './editor/editor-screen';
export { staffCollection } from './editor/staff-collection';
export { useEditor, type Editor } from './editor/use-editor';

export { FileField } from './uploads/file-field';
export { PickButton } from './uploads/pick-button';
export { pickFile, pickImageFiles } from './uploads/pick-files';
export { useUpload, type Upload } from './uploads/use-upload';
