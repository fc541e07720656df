export { BanksPage as default } from '@/features/wallet/banks/banks-page';
