export { ChildReportAdmin as default } from '@/admin/school/report/child-report-admin';
