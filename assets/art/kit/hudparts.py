"""Draws ../screens/hud.svg: the pieces of the battle's interface."""
import os, random
from hud import *
import icons
OUT=os.path.join(os.path.dirname(os.path.abspath(__file__)),'..','screens','hud.svg')
PIECES=[]
def add(name,body,box,slice=None):
    at=f' data-box="{" ".join(f(v) for v in box)}"'+(f' data-slice="{" ".join(map(str,slice))}"' if slice else '')
    PIECES.append((name,body,box,f'<g id="{name}"{at}>{body}</g>'))

# ---------- stage map: paper that hangs from the beam; nodes and steps slide over it
def stage_map():
    y=40; o=''
    for x in (118,702): o+=f'<path d="M{x} -10V8" stroke="{INK}" stroke-width="11"/><path d="M{x} -10V8" stroke="#F3D9A0" stroke-width="4.600"/>'
    d=smooth([(12,y-36,'c'),(200,y-41),(410,y-37),(620,y-41),(808,y-37,'c'),(802,y-18),(810,y+4),(803,y+22),(808,y+42,'c'),(610,y+38),(410,y+42),(200,y+38),(13,y+42,'c'),(18,y+20),(11,y+2),(17,y-18)])
    hills=''.join(put(P('M-13 7L-4 -9L2 0L6 -6L14 7Z','#EBD0A0'),x,yy) for x,yy in ((180,y+24),(300,y-24),(505,y+24),(640,y-22)))
    o+=inkpath(d,4.8,2.4)+clip(d,P(d,'#DDB57C')+f'<path d="{d}" fill="{PAPER}" transform="translate(0 -7)"/>'
       +P(smooth([(0,y-50),(40,y-50),(24,y),(34,y+50),(0,y+50)]),'#F3DCAE')+P(smooth([(820,y-50),(776,y-50),(796,y),(784,y+50),(820,y+50)]),'#F3DCAE')+hills)
    return o
def key(x,y,s,r): 
    d=f'<path d="{ell(0,-8,8)}" fill="none" stroke="%s" stroke-width="%s"/><path d="M0 0V20M0 11H9M0 20H10" fill="none" stroke="%s" stroke-width="%s" stroke-linecap="round"/>'
    return put(d%(INK,14,INK,14)+d%('#FFC531','6.500','#FFC531','6.500'),x,y,s,r)
def stage_node(kind,active):
    glow=P(ell(0,0,43),'#FFD84A',' opacity=".75"') if active else ''
    if kind=='boss':
        horns=''.join(f'<g transform="scale({m} 1)">'+glyph(smooth([(12,-26,'c'),(30,-34),(34,-54,'c'),(50,-36),(44,-14),(30,-8,'c')]),'#FFF0D2',shade='#D9A9A0',ink=4.8,sh=7)+'</g>' for m in (1,-1))
        rays=''.join(f'<path d="M0 0L{f(60*math.cos(math.radians(a)))} {f(60*math.sin(math.radians(a)))}L{f(60*math.cos(math.radians(a+18)))} {f(60*math.sin(math.radians(a+18)))}Z" fill="#FF6A6A"/>' for a in range(0,360,36))
        return horns+(P(ell(0,0,48),'#FFD84A',' opacity=".75"') if active else '')+cel(ell(0,0,37),'#F2364F',sh=8,rm=3.4,ink=5.4,inside=rays)
    if kind=='unlock': return glow+cel(ell(0,0,31),'#9B5CF0',sh=7,rm=3,ink=5)+key(25,-30,.9,32)
    return glow+cel(ell(0,0,31),'#3FBF4E' if active else '#D9B27A',sh=7,rm=3,ink=5)
def start_sign():
    post=cel(rrect(-5,-8,10,40,3),'#9A5E3C',sh=3,rm=2,ink=5)
    board=smooth([(-28,-19,'c'),(-6,-20),(13,-18,'c'),(31,-1,'c'),(13,16,'c'),(-8,17),(-28,15,'c'),(-26,-2)])
    grain=leaf((-20,-5),(14,-7),1,1.2,'#A05B36')+leaf((-14,6),(8,6),-1,1.2,'#A05B36')
    return post+cel(board,'#F0B46C',sh=6,rm=2.8,ink=5,inside=grain)+P(ell(0,-2,3),'#7A3928')
def step(active):
    c='#F0562F' if active else '#D3AE7C'
    return P(ell(0,0,9,5.6),c)+P(ell(10.5,0,3.3,4.2),c)

# ---------- skill buttons
def socket(): return cel(ell(0,0,53),HONEY,sh=6,rm=2.8,ink=5)+P(ell(0,0,42),'#6E3F38')+P(ell(0,4,40),'#7E4A3E')
def groove(r=40): return P(ell(0,0,50),'#2A1733',' opacity=".7"')+f'<path d="{ell(0,0,r)}" fill="none" stroke="#2A1733" stroke-width="9.500"/>'
def ring(r,w,col): return f'<path d="{ell(0,0,r)}" fill="none" stroke="{col}" stroke-width="{w}"/>'
def active_ring():
    o=P('M-66 0a66 66 0 1 1 132 0a66 66 0 1 1 -132 0ZM-50 0a50 50 0 1 0 100 0a50 50 0 1 0 -100 0Z','#FFF3A0',' fill-rule="evenodd" opacity=".6"')
    o+=ring(47,7,'#FFF6A8')+ring(51.5,3.6,INK)
    for i,a in enumerate(range(10,360,45)): o+=put(P('M0 -6.500L5 0L0 6.500L-5 0Z','#FFFDE0'),61*math.cos(math.radians(a)),61*math.sin(math.radians(a)),1 if i%2 else .75)
    return o

# ---------- the ring's charge
W,H=570,44
def charge_frame(): return plank(-8,-8,W+16,H+20,9,'#8E5638',14,4.6,6,nails=False)+clip(rrect(0,-1,W,H,8),P(rrect(0,-1,W,H,8),'#3B2344')+P(rrect(6,5,W-12,H-10,5),'#5B3D66'))
SEG_W,SEG_H=12,34
def piece(lit):
    """one of up to forty: it is stretched when there are fewer"""
    w,h=SEG_W,SEG_H
    d=f'M2 0H{w+1}L{w-1} {h}H0Z'; low=f'M.7 {h*.64:.1f}H{w-.3}L{w-1} {h}H0Z'
    return P(d,'#FFFBD8' if lit else '#FFD22E')+P(low,'#FFE15A' if lit else '#E58A1E')+P(f'M2.4 4H{w}L{w-.3} 8H2Z','#FFFFFF' if lit else '#FFF0A0',' opacity=".8"')
def fill(c,shine):
    """a strip that is shown from its left end on"""
    w,h=W-12,SEG_H; top,low=(mix(c,'#FFFFFF',.45),c) if shine else (c,mul(c,(.76,.62,.78)))
    o=P(rrect(0,0,w,h,5),low)+P(f'M5 0H{w-5}Q{w} 0 {w} 5V{f(h*.64)}H0V5Q0 0 5 0Z',top)+P(rrect(8,4,w-16,5,2.5),'#FFFFFF' if shine else rim_of(c))
    rd=random.Random(5)
    for i in range(26):
        x=10+i*(w-20)/25+rd.uniform(-6,6); r=rd.uniform(1.4,3.4); o+=P(ell(x,rd.uniform(12,h-7),r),'#FFFFFF' if shine else rim_of(c),f' opacity="{rd.uniform(.35,.8):.2f}"')
    return o
def head(c): return P(ell(0,0,24,27),mix(c,'#FFFFFF',.3),' opacity=".45"')+P(smooth([(-10,-17,'c'),(4,-17),(9,0),(4,17),(-10,17,'c')]),mix(c,'#FFFFFF',.55))+P(ell(1,0,5,14),'#FFFFFF')

# ---------- clocks of items, quest plate, boss
def item_plate():
    """its right end lies beyond the edge of the screen"""
    return P(card(3,6,195,47,18,1.5),INK,' opacity=".3"')+paper(0,0,195,47,18,4.4,PAPER,line=False,depth=6)
def quest_scroll():
    sc=glyph(card(-19,-20,38,42,3,1),'#FFE9B0',shade='#E0AF70',ink=4.6)+glyph(rrect(-26,-28,52,14,7),'#FFF6D6',shade='#E0AF70',ink=4.6,sh=5)+glyph(rrect(-26,15,52,14,7),'#FFF6D6',shade='#E0AF70',ink=4.6,sh=5)
    return put(sc+''.join(P(rrect(-12,yy,w,3.4,1.7),'#C08A55') for yy,w in ((-8,22),(-1,24),(6,16))),0,0,1.04)
def tick(): return f'<path d="M-13 1L-4 10L14 -11" fill="none" stroke="{INK}" stroke-width="17" stroke-linejoin="round" stroke-linecap="round"/><path d="M-13 1L-4 10L14 -11" fill="none" stroke="#7CE03A" stroke-width="8" stroke-linejoin="round" stroke-linecap="round"/>'
def clock():
    o=''.join(cel(ell(m*17,-27,9,8),'#F2364F',sh=4,rm=1.8,ink=4.4) for m in (1,-1))+''.join(P(f'M{m*16-4} 24h8l{m*5} 10h-8z',INK) for m in (1,-1))
    o+=cel(ell(0,0,29),'#F2364F',sh=6,rm=2.8,ink=5)+P(ell(0,0,21),'#FFF6DC')
    return o+f'<path d="M0 -13V0L9 6" fill="none" stroke="{INK}" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>'
def hourglass_wings():
    """time stands still"""
    wing=lambda m: f'<g transform="scale({m} 1)">'+glyph(smooth([(12,2,'c'),(24,-16),(46,-18,'c'),(40,-6),(44,0,'c'),(34,6),(34,12,'c'),(18,14)]),'#E9F4FF',shade='#A9C4E8',ink=4,sh=5)+'</g>'
    o=wing(1)+wing(-1)+glyph('M-14 -22H14Q14 -8 4 0Q14 8 14 22H-14Q-14 8 -4 0Q-14 -8 -14 -22Z','#DFF6FF',shade='#9AD2F0',ink=4.4,sh=4)
    return o+P('M-9 -10H9Q6 -3 0 1Q-6 -3 -9 -10Z','#FFC531')+''.join(glyph(rrect(-18,y,36,9,4),'#F0B46C',ink=4,sh=3) for y in (-28,19))
def sign():
    """a board on two ropes"""
    o=''
    for x in (34,196): o+=f'<path d="M{x} -30V6" stroke="{INK}" stroke-width="11"/><path d="M{x} -30V6" stroke="#F3D9A0" stroke-width="4.600"/>'
    return o+boards(0,0,230,72,2,4,OAK,ink=5,r=18,edge=9)

# ---------- console under the battle
def spill():
    """the cat's work, on the bare boards of a game that has only begun"""
    dark,ink,light='#2E2166','#43318F','#7A62DC'
    pool=smooth([(452,120),(500,92),(560,104),(612,84),(668,96),(742,92),(776,126),(742,158),(688,156),(654,172),(648,226),(634,262),(621,226),(614,178),(572,168),(548,196),(536,178),(488,164)])
    o=''.join(P(ell(x,y,r,r*.86),ink) for x,y,r in ((430,172,9),(418,96,6),(634,284,6),(770,182,7)))
    o+=f'<path d="{pool}" fill="{dark}" transform="translate(-1 5)"/>'+P(pool,ink)+P(smooth([(476,118),(512,102),(556,112),(590,108),(556,122),(506,122)]),light,' opacity=".75"')+P(ell(634,240,4,12),light,' opacity=".75"')
    glass=smooth([(-36,-9),(-16,-21,'c'),(16,-21,'c'),(36,-9),(44,14),(43,54),(33,72),(0,76),(-33,72),(-43,54),(-44,14)])
    bottle=P(rrect(-15,-44,30,32,5),'#8FA9DC')+P(rrect(-20,-52,40,13,5),'#C5D5F2')+clip(glass,P(glass,'#8FA9DC')+P(smooth([(-50,20),(-10,14),(20,22),(50,16),(50,90),(-50,90)]),'#4A37A0')+P('M24 -30h30v110h-30z','#6F86C4',' opacity=".55"')+P(rrect(-32,-6,9,66,4),'#DCE7FA'))
    bottle+=P(rrect(-18,16,38,40,5),'#FFF1D0')+put(P('M0 -13Q10 2 9 7A9 9 0 0 1 -9 7Q-10 2 0 -13Z',ink),1,37)
    o+=put(P(ell(0,0,62,40),INK,' opacity=".28"'),722,122)+put(bottle,704,112,1,-76)
    o+=put(P(rrect(-13,-10,26,20,5),'#D9A968')+P(rrect(-13,-10,26,8,4),'#F2CC8C'),566,62,1,24)
    paw=ell(0,0,13,11)+ell(-14.500,-15,5.200,7)+ell(-5,-22,5.400,7.400)+ell(6,-22,5.400,7.400)+ell(15.500,-15,5.200,7)
    for n in range(9):
        side=14 if n%2 else -14
        o+=put(P(paw,ink,f' opacity="{.95-n*.07:.2f}"'),412-n*47+side*.42,204+n*22+side*.9,1,-115+side*.4)
    return o
def console_():
    o=boards(-14,20,848,430,6,21,PLUM,ink=5.2,edge=0)
    return o+boards(-14,0,848,36,1,22,OAK,ink=5.2,edge=10,r=6)+nail(26,14)+nail(794,14)

def build():
    add('stage-map',stage_map(),(0,0,820,80))
    for k in ('normal','unlock','boss'):
        for a in (False,True): add(f'node-{k}'+('-active' if a else ''),stage_node(k,a),(-31,-31,62,62))
    add('step',step(False),(-9,-6,18,12)); add('step-active',step(True),(-9,-6,18,12))
    add('board-wave',boards(0,0,448,58,1,12,OAK,ink=5,r=20,edge=8),(0,0,448,58))
    add('board-timer',boards(0,0,300,40,1,15,OAK,ink=4.6,r=16,edge=7),(0,0,300,40))
    qd=rrect(0,0,102,27,11)
    qf=lambda c: clip(qd,P(rrect(-4,0,110,27,3),mul(c,(.76,.62,.78)))+P(rrect(-4,0,110,19,3),c)+P(rrect(7,3.6,88,3.2,1.6),rim_of(c)))
    add('quest-trough',inkpath(qd,3.4,1.2)+P(qd,'#4A2746'),(0,0,102,27)); add('quest-fill',qf('#8FD13A'),(0,0,102,27)); add('quest-fill-white',P(qd,'#FFFFFF'),(0,0,102,27))
    add('quest-scroll',quest_scroll(),(-28,-30,56,60)); add('quest-tick',tick(),(-18,-16,36,32)); add('key',key(0,0,1.35,0),(-16,-26,32,56))
    add('console',console_(),(0,0,820,422)); add('spill',spill(),(0,0,820,422))
    add('skill-shadow',P(ell(3,9,62,60),'#1B0D22',' opacity=".5"'),(-60,-60,120,120))
    add('skill-socket',socket(),(-60,-60,120,120)); add('skill-cooldown',groove(),(-60,-60,120,120)); add('skill-active',active_ring(),(-60,-60,120,120))
    add('skill-progress',ring(40,6.6,'#FFFFFF'),(-60,-60,120,120)); add('skill-flash',P(ell(0,0,46),'#FFFFFF'),(-60,-60,120,120))
    add('skill-auto-groove',f'<path d="M-5 -51A51 51 0 0 0 -5 51" fill="none" stroke="{INK}" stroke-width="10" stroke-linecap="round"/>',(-60,-60,120,120))
    add('skill-auto',ring(51,5.6,'#B6F24A'),(-60,-60,120,120))
    add('skill-dead',P(ell(0,0,45),'#3B2344')+ring(40,9.5,'#24132E')+put(g_skull('#D9CBE8'),0,-8,.68),(-60,-60,120,120)); add('skill-locked',put(g_lock(),0,2,.95),(-60,-60,120,120))
    add('charge-frame',charge_frame(),(0,0,W,H)); add('charge-piece',piece(False),(0,0,SEG_W,SEG_H)); add('charge-piece-lit',piece(True),(0,0,SEG_W,SEG_H))
    add('charge-gap',P(f'M2 0H4.400L2.400 {SEG_H}H0Z','#3B2344'),(0,0,2.4,SEG_H))
    for n,c in (('fire','#FF6A2B'),('ice','#4FC3FF'),('earth','#9CB52A')):
        add(f'charge-{n}',fill(c,False),(0,0,W-12,SEG_H)); add(f'charge-{n}-shine',fill(c,True),(0,0,W-12,SEG_H)); add(f'charge-head-{n}',head(c),(-12,-17,24,34))
    add('plate-percent',paper(0,0,96,42,12,4.6,PAPER,line=False,depth=4),(0,0,96,42))
    add('plate-item',item_plate(),(0,0,163,47),(26,18,26,24))
    add('sign',sign(),(0,0,230,72)); add('clock',clock(),(-29,-34,58,68)); add('time-holder',hourglass_wings(),(-46,-28,92,56))
    add('spotlight',P(lightstar(0,0,104,78,16,'',4),'#FFF6B0',' opacity=".26"')+P(ell(0,0,78),'#FFF6B0',' opacity=".45"'),(-104,-104,208,208))
    add('wave-glow',P(lightstar(0,0,88,64,14,'',4),'#FFF3A8',' opacity=".6"')+cel(lightstar(0,0,68,50,14,'',17),'#FFC531',sh=8,rm=4,ink=5),(-70,-70,140,140))
    add('node-start',start_sign(),(-31,-31,62,62))
    x=y=row=0; out=''
    for name,_,(bx,by,bw,bh),g in PIECES:
        if x and x+bw>1000: x=0; y+=row+70; row=0
        out+=f'\n<g transform="translate({f(x-bx+40)} {f(y-by+40)})">{g}</g>'; x+=bw+70; row=max(row,bh)
    return svg(1200,int(y+row+90),out)
if __name__=='__main__':
    PRE[0]='hp'
    s=build(); open(OUT,'w').write(s+'\n'); print(len(PIECES),'pieces,',len(s)//1000,'KB')
