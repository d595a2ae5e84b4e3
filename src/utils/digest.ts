import { md5 as digest } from '@noble/hashes/legacy'
import { bytesToHex } from '@noble/hashes/utils'
import { Base64 } from 'js-base64'

/** MD5 as lower-case hex digits. Through Base64, because devices lack `TextEncoder`. */
export const md5 = (text: string) => bytesToHex(digest(Base64.toUint8Array(Base64.encode(text))))
