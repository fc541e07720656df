export {
  GroupLayout as default,
  GROUP_SETTINGS as unstable_settings,
} from '@/shell/layouts/stack-layouts';
