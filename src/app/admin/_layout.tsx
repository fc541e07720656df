export { StackLayout as default } from '@/shell/layouts/stack-layouts';
