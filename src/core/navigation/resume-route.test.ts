import { resumeRoute } from './resume-route';

test.each([
  [{ type: 'admin', status: 'suspended', suspendedAt: new Date() }, '/suspended'],
  [{ type: 'admin' }, '/admin'],
  [{ type: 'child', status: 'pending' }, '/child'],
  [{ type: 'member' }, '/user'],
  [{ type: 'center', status: 'active' }, '/ctr'],
  [{ type: 'org', status: 'suspended', kycStatus: 'submitted' }, '/profile/subscription'],
  [{ type: 'org', status: 'pending', kycStatus: 'submitted' }, '/pending'],
  [{ type: 'org', status: 'pending', kycStatus: 'rejected' }, '/join/org-kyc'],
  [{ type: 'center' }, '/join/ctr-kyc'],
])('%j resumes at %s', (account, path) => {
  expect(resumeRoute(account)).toBe(path);
});
