export { ChildrenAdmin as default } from '@/admin/school/children-admin';
