"""Draws ../effects/interface.svg: what shines, opens and closes around the screens. python3 sparkle.py"""
import math, os, random
from kit import *
import kit, ui
from shop import chest, SKINS
from pack_opening import openchest
OUT=os.path.join(os.path.dirname(os.path.abspath(__file__)),'..','effects','interface.svg')
def star(x,y,r,n=4,q=.36,a=0):
    p=[(x+(r if i%2==0 else r*q)*math.sin(a+math.pi*i/n),y-(r if i%2==0 else r*q)*math.cos(a+math.pi*i/n)) for i in range(2*n)]
    return 'M'+'L'.join(f'{f(a)} {f(b)}' for a,b in p)+'Z'
def ring(r,w,col,op=1): return f'<path d="{ell(0,0,r)}" fill="none" stroke="{col}" stroke-width="{f(w)}" opacity="{op}"/>'
def burst(i):
    """a flash that becomes a ring of little stars"""
    rnd=random.Random(5); o=''
    if i<3: o+=P(star(0,0,(46,92,110)[i],8,(.5,.46,.3)[i]),'#FFC531')+P(star(0,0,(34,66,70)[i],8,.5),'#FFFDE8')
    if i: o+=ring((0,70,100,124,140)[i],(0,16,12,7,3)[i],'#FFF3A0',.9)
    if i>1:
        for k in range(10):
            a=k*.628+rnd.random()*.4; d=(0,0,92,124,150)[i]*(.8+rnd.random()*.35); o+=P(star(d*math.sin(a),-d*math.cos(a),(0,0,20,17,10)[i]*(.7+rnd.random()*.6)),('#FFFFFF','#FFE15A','#FFB23E')[k%3])
    return o
def rays(n=14,r=190):
    o=''
    for k in range(n):
        a=2*math.pi*k/n; w=.13; o+=P(f'M0 0L{f(r*math.sin(a-w))} {f(-r*math.cos(a-w))}L{f(r*math.sin(a+w))} {f(-r*math.cos(a+w))}Z','#FFF3A0',' opacity=".75"')
    return o
def glitter(i):
    rnd=random.Random(11+i); return ''.join(P(star(rnd.uniform(-90,90),rnd.uniform(-70,70),rnd.uniform(7,18)),('#FFFFFF','#FFE15A')[k%2]) for k in range(7))
def curtain(side):
    """half a kitchen curtain, red checks; its inner edge is wavy"""
    W,H=470,1760; s=side; top=-880
    edge=''.join(f'q{s*26} 44 0 88' for _ in range(20))
    d=f'M0 {top}{edge}H{-s*W}V{top}Z'; i=uid()
    o=f'<clipPath id="c{i}"><path id="{i}" d="{d}"/></clipPath><use xlink:href="#{i}" fill="{INK}" stroke="{INK}" stroke-width="12" stroke-linejoin="round"/><g clip-path="url(#c{i})"><use xlink:href="#{i}" fill="#FFF1D0"/>'
    for k in range(7): o+=f'<path d="M{-s*(22+k*68)-17} {top}h34v{H}h-34z" fill="#E2574C" opacity=".72"/>'
    for k in range(26): o+=f'<path d="M{-W if s>0 else -40} {top+16+k*68}h{W+40}v34h{-W-40}z" fill="#E2574C" opacity=".5"/>'
    for k in range(4): x=-s*(60+k*118); o+=f'<path d="M{x} {top}q{s*20} {H//2} 0 {H}h{-s*16}q{s*26} {-H//2} 0 {-H}z" fill="#8E2A4A" opacity=".22"/>'
    return o+'</g>'
def lock():
    bow=cel('M-26 4V-22a26 28 0 0 1 52 0V4H13V-20a13 15 0 0 0 -26 0V4Z','#DCE6F4',sh=4,rm=2,ink=5)
    body=cel(rrect(-42,0,84,66,14),'#FFC531',sh=8,rm=3,ink=5)+P('M0 18a10 10 0 0 1 7 17l4 17h-22l4 -17a10 10 0 0 1 7 -17Z',INK)
    return bow,body
def build():
    kit.PRE[0]='sp'; G=[(f'shine-{i+1}',burst(i)) for i in range(5)]+[('rays',rays())]+[(f'glitter-{i+1}',glitter(i)) for i in range(3)]
    G+=[('curtain-left',curtain(1)),('curtain-right',curtain(-1))]+list(zip(('lock-bow','lock-body'),lock()))
    for k in SKINS: kit.INKS[0]=.9; G.append((f'chest-open-{k}',openchest(k))); kit.INKS[0]=1
    return ''.join(f'<g transform="translate({400+i%5*600} {400+i//5*600})"><g id="{n}">{b}</g></g>\n' for i,(n,b) in enumerate(G))
if __name__=='__main__':
    open(OUT,'w').write(f'<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" viewBox="0 0 3200 2600">{build()}</svg>\n')
