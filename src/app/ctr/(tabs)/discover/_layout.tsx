import { listSettings, StackLayout } from '@/shell/layouts/stack-layouts';

export const unstable_settings = listSettings(require.context('./', false, /index\.tsx$/));

export default StackLayout;
