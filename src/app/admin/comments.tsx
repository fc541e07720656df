export { CommentsAdmin as default } from '@/admin/content/comments/comments-admin';
