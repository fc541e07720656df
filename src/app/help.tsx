export { HelpPage as default } from '@/features/public/help/help-page';
