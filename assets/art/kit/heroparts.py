"""Draws ../screens/heroes.svg: pieces of the heroes tab."""
import os
from hud import *
OUT=os.path.join(os.path.dirname(os.path.abspath(__file__)),'..','screens','heroes.svg')
def roller(y): return glyph(rrect(-4,y,124,22,11),'#FFF6D6',shade='#E0AF70',ink=4.6,sh=5)+''.join(P(ell(x,y+11,4.5,6),'#C08A55') for x in (3,113))
def papyr():
    """a scroll that opens downwards: only its middle grows"""
    return glyph(card(5,11,106,74,3,1),'#FFE9B0',shade='#E8C084',ink=4.6,sh=4)+roller(0)+roller(74)
def band():
    o=glyph(card(45,-4,26,52,4,1),'#F2364F',ink=4.4,sh=5)
    return o+put(glyph(ell(0,0,13),'#F2364F',ink=4.2,sh=4)+P(lightstar(0,0,7,3,5,'',0),'#FFD0C0'),58,22)
def lid():
    """who hides below it?"""
    d=smooth([(-52,34,'c'),(-50,24,'c'),(-40,18,'c'),(-34,-8),(0,-26),(34,-8),(40,18,'c'),(50,24,'c'),(52,34,'c')])
    return f'<g opacity=".34">{P(d+ell(0,-30,8,7),INK)}</g>'
def plus(): return glyph('M-8 -24H8V-8H24V8H8V24H-8V8H-24V-8H-8Z','#FFD84A',shade='#E58A1E',ink=5,sh=6,rm=2.4)
def marker(): return cel(ell(0,0,17),'#FF8914',sh=5,rm=2.4,ink=4)+glyph('M0 -10L10 1H4.500V9H-4.500V1H-10Z','#FFFFFF',ink=0,sh=0)
def pieces(): return [('papyr',papyr(),(0,0,116,96),(20,28,20,28)),('papyr-band',band(),(0,0,116,44),None),('new-hero-lid',lid(),(-52,-40,104,80),None),
        ('plus',plus(),(-24,-24,48,48),None),('upgrade-marker',marker(),(-17,-17,34,34),None)]
if __name__=='__main__':
    PRE[0]='he'
    o=''; x=40
    for name,body,box,sl in pieces():
        o+=f'\n<g transform="translate({x-box[0]} {60-box[1]})"><g id="{name}" data-box="{" ".join(map(str,box))}"'+(f' data-slice="{" ".join(map(str,sl))}"' if sl else '')+f'>{body}</g></g>'; x+=box[2]+50
    open(OUT,'w').write(svg(x,220,o)+'\n')
