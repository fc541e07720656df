import { AGREEMENT_TITLE } from '@/domain/membership/agreement';
import type * as calls from '@/domain/membership/agreement-calls';
import type { Contract } from '@/domain/membership/records';

import { now } from '../engine/clock';
import { collection, type Stored } from '../engine/collection';
import { downloadUrl, putFile } from '../engine/files';
import type { Account, Handlers } from '../engine/handlers';
import { sendMail } from '../engine/mail';
import { refuse } from '../engine/refusal';
import { setting } from '../engine/settings';
import { nameOf, updateProfile, updateUser } from '../engine/users';
import { onePagePdf, signatureSvg } from './contract-papers';
import { contractTemplates } from './staff/contract-templates';

const contracts = collection<Stored<Contract, 'contractId'>>('contracts');

/** The version of the text that this type of account is given to sign. */
function offeredVersion(type: string): number {
  const versions = contractTemplates
    .where(({ audience, active }) => active === true && audience === type)
    .map(({ version }) => version);
  return versions.length > 0 ? Math.max(...versions) : setting('currentContractTermsVersion');
}

/** Records a signing, with its signature, and points the account at it. */
export function recordSigning(account: Account, signedAt: Date): void {
  const { uid, type = '', displayName } = account;
  const version = offeredVersion(type);
  const { id } = contracts.add({ userUid: uid, userType: type, version, signedAt });
  const signatureUrl = `contracts/${uid}/${id}.svg`;

  putFile(signatureUrl, {
    contentType: 'image/svg+xml',
    body: signatureSvg(displayName ?? nameOf(account)),
  });
  contracts.update(id, { signatureUrl });
  updateUser(uid, {
    currentContractId: id,
    contractSignedVersion: version,
    contractSignedAt: signedAt,
  });
}

function contractPdf({ uid, email, currentContractId }: Account) {
  const { id, version, signedAt } =
    contracts.get(currentContractId) ??
    refuse('failed-precondition', 'Та хараахан гэрээ байгуулаагүй байна.');
  const key = `contracts/${uid}/${id}.pdf`;
  putFile(key, {
    contentType: 'application/pdf',
    body: onePagePdf([
      `Velmora cooperation agreement, version ${version}`,
      `Contract: ${id}`,
      `Accepted by: ${email ?? uid}`,
      `Accepted at: ${signedAt?.toISOString() ?? '-'}`,
    ]),
  });
  return { url: downloadUrl(key), fileName: `velmora-agreement-v${version}.pdf` };
}

export const contractFunctions: Handlers<typeof calls> = {
  signContract({ acceptedTerms }, caller) {
    const account = caller.require('org', 'center');
    if (acceptedTerms !== true) refuse('invalid-argument', 'Гэрээний нөхцөлийг зөвшөөрнө үү.');
    recordSigning(account, now());
  },

  acceptTermsOfService(_, caller) {
    updateProfile(caller.require().uid, {
      tosAcceptedVersion: setting('currentContractTermsVersion'),
    });
  },

  getMyContractPdf: (_, caller) => contractPdf(caller.require('org', 'center')),

  emailMyContract(_, caller) {
    const account = caller.require('org', 'center');
    const { url, fileName } = contractPdf(account);
    const to =
      account.email ??
      refuse(
        'failed-precondition',
        'Бүртгэл дээр и-мэйл хаяг алга. Профайлаасаа и-мэйлээ нэмнэ үү.',
      );
    sendMail({ to, subject: AGREEMENT_TITLE, text: `Таны гэрээний хувь: ${fileName}`, link: url });
    return { to };
  },
};
