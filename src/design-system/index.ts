export { BankMark } from './bank-mark';
export * from './icons';

export { AddRowButton } from './controls/add-row-button';
export { useBusy, type BusyProps } from './controls/busy';
export { PrimaryButton, SecondaryButton, ToolbarLink } from './controls/buttons';
export { Card, SectionHeader, SeeAllLink } from './controls/cards';
export { Chip, FilterChip, StatusPill, type PillTone } from './controls/chips';
export { CheckMark, CheckRow, RadioMark, RadioRow } from './controls/choices';
export { CompactButton } from './controls/compact-button';
export { DecimalInput } from './controls/decimal-input';
export { FormButtons } from './controls/form-buttons';
export { IconButton } from './controls/icon-button';
export * from './controls/input-styles';
export { PhoneRow } from './controls/phone-row';
export { PlateInput } from './controls/plate-input';
export { RowGuard } from './controls/row-guard';
export { SearchField } from './controls/search-field';
export { SegmentedTabs, type Segment } from './controls/segmented-tabs';
export { StarRating } from './controls/star-rating';
export { Stepper } from './controls/stepper';
export { Tap } from './controls/tap';
export { TextField } from './controls/text-field';
export { TextLink } from './controls/text-link';
export { Toggle, ToggleTrack } from './controls/toggle';

export { Avatar, type AvatarTone } from './display/avatar';
export { DividedCard } from './display/divided-card';
export { Dot } from './display/dot';
export { IconBadge } from './display/icon-badge';
export { ImagePlaceholder } from './display/image-placeholder';
export { InfoRow } from './display/info-row';
export { Divider, HStack, ScrollArea } from './display/layout';
export { NumberDisc } from './display/number-disc';
export { Picture } from './display/picture';
export { QrCode } from './display/qr-code';
export { SignedAmount } from './display/signed-amount';

export { BrandProgress } from './feedback/brand-progress';
export { InlineNote } from './feedback/inline-note';
export { Loaded } from './feedback/loaded';
export { Loader, LoaderScreen } from './feedback/loader';
export { ErrorNote, NoteBlock, type NoteTone } from './feedback/note-block';
export { SkeletonCards, SkeletonList } from './feedback/skeletons';
export { EmptyState, ErrorState } from './feedback/states';
export { useToast, type ToastApi } from './feedback/toast';
export { useConfirm } from './feedback/use-confirm';

export { BottomSheet } from './sheets/bottom-sheet';
export { ConfirmDialog, type ConfirmOptions } from './sheets/confirm-dialog';
export { Dialog } from './sheets/dialog';
export { KeyboardInset, useBottomInset, useKeyboardRaised } from './sheets/keyboard-inset';
export { ModalLayer } from './sheets/modal-layer';
export { ModalSheet } from './sheets/modal-sheet';
export { OptionSheet } from './sheets/option-sheet';
export { OptionRow, PickerSheet, SheetButton } from './sheets/picker-sheet';
export { SelectField, type SelectOption } from './sheets/select-field';

export { RichText } from './text/rich-text';
