export { CollectorRecordScreen as default } from '@/features/school/collector/record/collector-record-screen';
