export { OrgHomeScreen as default } from '@/features/organisation/org-home-screen';
