import { encode } from 'jpeg-js'

export const PLACE = 'GPS 52.5200 N 13.4050 E'

/** 40 by 20, taken with the phone on its side: shown, it is 20 by 40. Another picture is hidden behind it. */
export function photoWithPlace() {
  const photo = Buffer.from(encode({ width: 40, height: 20, data: Buffer.alloc(40 * 20 * 4, 200) }, 80).data)
  const notes = `${Buffer.from('4578696600004d4d002a00000008000101120003000000010006000000000000', 'hex').toString('latin1')}${PLACE}`
  const segment = Buffer.from(`\xff\xe1\0${String.fromCharCode(notes.length + 2)}${notes}`, 'latin1')
  return Buffer.concat([photo.subarray(0, 2), segment, photo.subarray(2), Buffer.from(PLACE)])
}
