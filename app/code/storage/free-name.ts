import { freeNameAmong } from '../../../main/free-name'

/** The name, or with a number behind it the next one that no project in My Stuff has. */
export const freeName = async (name: string) => freeNameAmong(name, await mb.projects.list())
