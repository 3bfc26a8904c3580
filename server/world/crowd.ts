/** Users besides those to sign in as. Those with a status are online. */
const crowd: [username: string, firstName: string, lastName: string, status?: string][] = [
  ['nova_k', 'Nova', 'Kowalski', 'One more ranked game, then bed'],
  ['milo', 'Milo', 'Andersson', 'Looking for a duo'],
  ['sunny-side', 'Soo-ah', 'Park', 'Support main, send snacks'],
  ['Tjark', 'Tjark', 'Petersen'],
  ['ines_v', 'Inês', 'Vieira', 'Warming up'],
  ['dr_pixel', 'Priya', 'Raman', 'Back in ten'],
  ['quietstorm', 'Mateo', 'Ruiz'],
  ['OllieOops', 'Oliver', 'Grant', 'Who is up for customs tonight?'],
  ['yuki', 'Yuki', 'Tanaka', 'Watching the finals'],
  ['bramble', 'Bram', 'de Vries'],
  ['LunaPark', 'Luna', 'Marchetti', 'Five wins in a row'],
  ['kestrel', 'Kes', 'Donnelly'],
  ['amara', 'Amara', 'Nwosu', 'On the front nine'],
  ['fig', 'Filippa', 'Gustafsson', 'Learning a new agent, be kind'],
  ['hex_and_chips', 'Harriet', 'Cole'],
  ['zed-zebra', 'Zeynep', 'Demir', 'Only here for the voice chat'],
  ['TheLastWaffle99', 'Wout', 'Janssens', 'Climbing back to Gold after a truly terrible week'],
  ['paloma', 'Paloma', 'Ibarra'],
  ['rook', 'Ruth', 'Okonkwo', 'Healing for hire'],
  ['marble', 'Marek', 'Blaha'],
  ['coldbrew', 'Caleb', 'Brewer', 'Coffee first'],
  ['juniper', 'June', 'Pereira', 'In queue'],
  ['teo', 'Matteo', 'Fabbri'],
  ['velvet_fox', 'Vera', 'Fuchs', 'Trying out the new map'],
  ['osk', 'Oskar', 'Lund'],
  ['sana', 'Sana', 'Qureshi', 'Need two for a full team'],
  ['dandelion', 'Dan', 'Delacroix'],
  ['gray-heron', 'Greta', 'Heron', 'AFK, feeding the cat'],
  ['biscuit', 'Bisrat', 'Tesfaye'],
  ['wren', 'Wren', 'Holloway', 'Just chatting'],
  ['pico', 'Piet', 'Coenen'],
  ['aurora_b', 'Aurora', 'Berg', 'Scrims at eight'],
  ['tango', 'Tang', 'Wei'],
  ['salt-n-pixels', 'Salma', 'Nasser', 'New headset, who dis'],
  ['hugo', 'Hugo', 'Lefèvre'],
  ['mossy', 'Moss', 'Abernathy', 'Building a castle'],
]

export const crowdId = (username: string) => `user-${username.toLowerCase()}`

export const crowdPeople = crowd.map(([username, first_name, last_name], at) => ({
  id: crowdId(username),
  username,
  first_name,
  last_name,
  phone_number: `20155502${String(at).padStart(2, '0')}`,
  phone_country_code: '1',
  verified: at % 9 === 1,
}))

/** Status texts of online users. */
export const crowdStatuses = new Map(crowd.map(([username, , , status]) => [crowdId(username), status]))
