import { HtmlView } from './HtmlView'

const html = `<center>School is <font color="red">closed on <b>Monday</b></font></center><h3>This week</h3><p>We look at <b>seeds</b> and <i>roots</i>.</p>
<ul><li>A paper cup</li><li>Five beans</li></ul><p><a href="https://example.in">More to read</a></p>`

export const showcase = { title: 'HTML', states: { 'a text of the school': () => <HtmlView html={html} /> } }
