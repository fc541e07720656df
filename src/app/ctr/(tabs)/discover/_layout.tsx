export {
  StackLayout as default,
  LIST_SETTINGS as unstable_settings,
} from '@/shell/layouts/stack-layouts';
