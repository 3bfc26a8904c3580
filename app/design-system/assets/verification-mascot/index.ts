export { default as sadVerificationMascot } from './sadVerificationMascot.png'
export { default as sadVerificationMascotGrey } from './sadVerificationMascotGrey.png'
export { default as verificationMascotConstruction } from './verificationMascotConstruction.gif'
