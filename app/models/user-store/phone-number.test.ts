import { censoredPhoneNumber } from './phone-number'

test.each([
  ['1', '2015550123', '+1 (***) ***-**23'],
  ['44', '7911123456', '+44 ***** ****56'],
  [null, null, ''],
])('+%s %s is shown as %s', (phone_country_code, phone_number, shown) => {
  expect(censoredPhoneNumber({ phone_country_code, phone_number })).toBe(shown)
})
