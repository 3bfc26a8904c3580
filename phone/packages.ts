import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { basename, join } from 'node:path'

export type Platform = 'ios' | 'android'

const PACKAGES = 'node_modules'
const list = (folder: string) => readdirSync(folder).map((name) => join(folder, name))

export const packages = list(PACKAGES).flatMap((path) => (basename(path).startsWith('@') ? list(path) : path))
export const filesIn = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((path) => join(folder, path))
export const readJson = (path: string) => (existsSync(path) ? JSON.parse(readFileSync(path, 'utf8')) : {})
export const versionOf = (name: string): string => readJson(join(PACKAGES, name, 'package.json')).version
