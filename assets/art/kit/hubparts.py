"""Draws ../screens/hub.svg: frames of the modes, and the table that a new run is set at."""
import os
from setup import *
OUT=os.path.join(os.path.dirname(os.path.abspath(__file__)),'..','screens','hub.svg')
def back(x,y,w,h,r):
    """a rectangle that runs the other way round: a hole"""
    return f'M{x+r} {y}Q{x} {y} {x} {y+r}V{y+h-r}Q{x} {y+h} {x+r} {y+h}H{x+w-r}Q{x+w} {y+h} {x+w} {y+h-r}V{y+r}Q{x+w} {y} {x+w-r} {y}Z'
def frame(w,h,rim=14,low=21):
    """hollow and white: the game gives it its colour"""
    outer=card(0,0,w,h,22,2); ring=outer+back(rim,rim-1,w-2*rim,h-rim-low+1,12)
    o=P(outer+back(rim+6,rim+6,w-2*rim-12,h-rim-low-12,8),INK,' opacity=".30" transform="translate(5 10)"')
    o+=inkpath(ring,5.4,2.2)
    return o+clip(ring,P(ring,'#AE8A9E')+f'<path d="{outer}" fill="#EDEDED" transform="translate(0 -8)"/>'+P(back(rim-5,rim-6,w-2*rim+10,h-rim-low+11,15),'#B79AA8')+f'<path d="{outer}" fill="none" stroke="#FFFFFF" stroke-width="7" transform="translate(0 3)"/>')
def tablecloth(w,h):
    """checked, with a light edge"""
    d=card(0,0,w,h,26,3); g=P(d,'#FFF6E4')
    for i in range(w//40+1): g+=P(f'M{i*40} -4h20v{h+8}h-20z','#E2574C',' opacity=".62"')
    for i in range(h//40+1): g+=P(f'M-4 {i*40-2}h{w+8}v20h-{w+8}z','#E2574C',' opacity=".40"')
    return P(card(4,10,w,h,26,3),INK,' opacity=".30"')+inkpath(d,5.2,2.6)+clip(d,g+P(f'M-4 {h-14}h{w+8}v20h-{w+8}z','#A8322E',' opacity=".45"')+f'<path d="{d}" fill="none" stroke="#FFFFFF" stroke-width="8" transform="translate(0 4)" opacity=".8"/>')
def sign():
    """a number hangs below the hole in the page"""
    return cel(smooth([(-64,-40,'c'),(0,-46),(64,-40,'c'),(60,0),(64,42,'c'),(0,36),(-64,42,'c'),(-60,0)]),HONEY,sh=8,rm=3.6,ink=5.4)
def pieces(): return [('frame',frame(732,322),(0,0,732,322),None),('frame-setup',frame(732,330,8,14),(0,0,732,330),None),('tablecloth',tablecloth(732,300),(0,0,732,300),None),('sign-number',sign(),(-64,-44,128,86),None)]
def build():
    y=0; out=''
    for name,box,s,cut in ((n,b,g,c) for n,g,b,c in pieces()):
        at=f'data-box="{" ".join(f(v) for v in box)}"'+(f' data-slice="{" ".join(map(str,cut))}"' if cut else '')
        out+=f'\n<g transform="translate({60-box[0]} {y+60-box[1]})"><g id="{name}" {at}>{s}</g></g>'; y+=box[3]+90
    return svg(860,y+60,out)
if __name__=='__main__':
    PRE[0]='hp'
    s=build(); open(OUT,'w').write(s+'\n'); print(len(pieces()),'pieces,',len(s)//1000,'KB')
