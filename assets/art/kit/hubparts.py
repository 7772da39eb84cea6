"""Draws ../screens/hub.svg: frames of the modes, and the table that a new run is set at."""
import os
from mode_setup import *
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
def plate(ev):
    """who plays sits down on it; the ring tells how far he has come"""
    c=EV[ev]; o=cel(ell(0,0,62),'#FFF6E4',shade='#C9A9B4',sh=8,rm=0,ink=5.2)+f'<path d="{ell(0,0,53)}" fill="none" stroke="{c}" stroke-width="5"/>'
    return o+P(ell(0,0,46),mix(c,'#FFFFFF',.52))+rays_in(0,6,46,mix(c,'#FFFFFF',.70),12,0)
def rim(ev):
    """the plate's edge on our side"""
    d='M-62 0A62 62 0 0 0 62 0L50 10A51 40 0 0 1 -50 10Z'
    return clip(d,P(ell(0,0,62),'#C9A9B4')+f'<path d="{ell(0,0,62)}" fill="#FFF6E4" transform="translate(2.8 -7.5)"/><path d="{ell(0,0,53)}" fill="none" stroke="{EV[ev]}" stroke-width="5"/>')+f'<path d="M-50 12A51 40 0 0 0 50 12" fill="none" stroke="{mul("#C9A9B4",(.8,.7,.85))}" stroke-width="3"/>'
def badge_rift(): return cel(smooth([(0,-46),(32,-34),(46,0),(34,33),(0,46),(-34,33),(-46,0),(-32,-34)]),'#B9A9DE',sh=6,rm=3,ink=4.8)+cel(ell(0,0,35),'#6A3FD0',sh=-5,rm=0,ink=3.4)
def flourish(w=170): return leaf((0,0),(w,0),0,3,'#D9B27A')
def pop():
    """a cake on a stick that looks back at you"""
    o=cel(rrect(-7,28,14,170,6),'#FFF6E4',shade='#D3B4C0',sh=4,rm=0,ink=5)
    o+=cel(smooth([(-46,-22),(-38,-60),(0,-76),(38,-60),(46,-22),(36,8),(26,16,'c'),(26,36),(0,42),(-26,36),(-26,16,'c'),(-36,8)]),'#FFF6E4',shade='#C9A9C4',sh=9,rm=0,ink=6)
    for x,r in ((-18,13),(19,12)): o+=P(ell(x,-14,r,r+2),INK)+P(ell(x+3,-19,3.4,4),'#FF4C97')
    o+=P('M-4 10L1 -1L7 10Q1 14 -4 10Z',INK)+''.join(leaf((x,22),(x,38),0,2.6) for x in (-12,0,12))
    # icing runs down from the crown
    return o+cel(smooth([(-44,-34),(-36,-62),(0,-78),(36,-62),(44,-34),(36,-28),(30,-42),(18,-46),(12,-34),(2,-32),(-4,-46),(-18,-46),(-24,-30),(-34,-26)]),'#8A5A9E',sh=6,rm=3,ink=4.4)+''.join(f'<g transform="translate({x} {y}) rotate({a})">'+P(rrect(-6,-2.4,12,4.8,2.4),c)+'</g>' for x,y,a,c in ((-20,-60,30,'#FFD23F'),(4,-64,-20,'#35B8F2'),(22,-54,50,'#7CCB2B'),(-4,-54,80,'#FF9A34')))
def steam(x,y,s=1): return put(''.join(f'<path d="M{a} 0q-14 -18 0 -34t0 -34" fill="none" stroke="#FFFFFF" stroke-width="8" stroke-linecap="round" opacity=".55"/>' for a in (-24,4,32)),x,y,s)
def flop(w=684,h=330):
    """it looked so good through the oven door"""
    d=card(0,0,w,h,24,2.4)
    tiles=P(d,'#5E7FA8')+''.join(P(rrect(c*62-(31 if r%2 else 0)+2,r*42+2,58,38,5),'#6D8FB8' if (r*5+c*3)%6 else '#7FA0C6') for r in range(7) for c in range(13))
    o=inkpath(d,6,2.6)+clip(d,tiles+P(f'M0 {h-78}h{w}v90h-{w}z','#C47C45')+P(f'M0 {h-78}h{w}v10h-{w}z','#F2C07E')+P(ell(w/2,h-52,236,30),INK,' opacity=".25"'))
    cx=w/2; y=h-62
    # the dish
    o+=cel(smooth([(cx-146,y-66,'c'),(cx+146,y-66,'c'),(cx+126,y+14),(cx+96,y+24,'c'),(cx-96,y+24,'c'),(cx-126,y+14)]),'#FFF6E4',shade='#C9A9B4',sh=9,rm=0,ink=6,inside=''.join(leaf((cx+k*30,y-54),(cx+k*26,y+16),0,3,'#D3B4C0') for k in range(-4,5)))
    # what was a cake rises on the left and has given up on the right
    o+=cel(smooth([(cx-150,y-62),(cx-164,y-104),(cx-128,y-150),(cx-74,y-146),(cx-40,y-104),(cx+6,y-86),(cx+52,y-100),(cx+104,y-122),(cx+158,y-96),(cx+148,y-60),(cx,y-50)]),'#C98A4A',shade='#7E4A34',sh=13,rm=4.4,ink=6,inside=P(smooth([(cx-90,y-150),(cx-40,y-104),(cx+6,y-84),(cx+52,y-98),(cx+20,y-70),(cx-30,y-76),(cx-74,y-104)]),'#8E5236')+hatch(cx-120,y-108,20,3,30,10,3,'#7E4A34',.8)+hatch(cx+112,y-92,-18,3,26,9,3,'#7E4A34',.8))
    for dx,dy,r in ((-112,-122,7),(-88,-96,5),(90,-100,6),(122,-84,5)): o+=P(ell(cx+dx,y+dy,r,r*.7),'#5B3324')
    # a flag for the brave
    o+=cel(rrect(cx+2,y-178,7,98,3),'#FFF6E4',shade='#D3B4C0',sh=2,rm=0,ink=4.4)+cel(smooth([(cx+8,y-178,'c'),(cx+40,y-184),(cx+74,y-172,'c'),(cx+62,y-156),(cx+74,y-138,'c'),(cx+40,y-148),(cx+8,y-142,'c')]),'#FFFFFF',shade='#C9C0DC',sh=5,rm=0,ink=4.8)
    return o+steam(cx-120,y-156,.9)+steam(cx+130,y-128,.7)
def tile(locked=False):
    """a hollow for a ring in a board"""
    o=button(0,0,158,170,'#B98F78' if locked else HONEY,20,11,5,shine=False)+inset(13,13,132,132,18,'#8E6E66' if locked else '#F7D9A0',7)
    return o+(put(g_lock(),79,78,1.15) if locked else '')
def pieces(): return [(f'plate-{i}',plate(i),(-62,-62,124,124),None) for i in range(7)]+[(f'plate-rim-{i}',rim(i),(-62,-62,124,124),None) for i in range(7)]+[('trophy',hub.trophy(),(-46,-42,92,92),None),('wheel',hub.gear(),(-44,-44,88,88),None),('tile-ring',tile(),(0,0,158,170),None),('tile-ring-locked',tile(True),(0,0,158,170),None),('rift-badge',badge_rift(),(-46,-46,92,92),None),('flourish',flourish(),(0,-3,170,6),None),('skull-pop',pop(),(-46,-76,92,274),None),('flop',flop(),(0,0,684,330),None),
    ('frame',frame(732,322),(0,0,732,322),None),('frame-setup',frame(732,330,8,14),(0,0,732,330),None),('tablecloth',tablecloth(732,300),(0,0,732,300),None),('sign-number',sign(),(-64,-44,128,86),None),('plus',cel('M-6 -20H6V-6H20V6H6V20H-6V6H-20V-6H-6Z','#7CCB2B',sh=5,rm=2.4,ink=4.6),(-20,-20,40,40),None)]
def build():
    x=y=row=0; out=''
    for name,(bx,by,bw,bh),s,cut in ((n,b,g,c) for n,g,b,c in pieces()):
        if x and x+bw>1500: x=0; y+=row+70; row=0
        at=f'data-box="{f(bx)} {f(by)} {f(bw)} {f(bh)}"'+(f' data-slice="{" ".join(map(str,cut))}"' if cut else '')
        out+=f'\n<g transform="translate({f(x-bx+40)} {f(y-by+40)})"><g id="{name}" {at}>{s}</g></g>'; x+=bw+50; row=max(row,bh)
    return svg(1600,int(y+row+80),out)
if __name__=='__main__':
    PRE[0]='hp'
    s=build(); open(OUT,'w').write(s+'\n'); print(len(pieces()),'pieces,',len(s)//1000,'KB')
