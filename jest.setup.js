// jsdom's XMLHttpRequest refuses other origins and doesn't know Node's FormData.
require('axios').defaults.adapter = 'fetch'
