"""Draws ../screens/mode.svg: quests, the sink, the merchant's stall, washing up, coming home, the options."""
import os
from goods import *
from speakers import *
from artifacts import tack
OUT=os.path.join(os.path.dirname(os.path.abspath(__file__)),'..','screens','mode.svg')
PIECES=[]
def add(name,body,box,slice=None,notes=''):
    at=f' data-box="{" ".join(f(v) for v in box)}"'+(f' data-slice="{" ".join(map(str,slice))}"' if slice else '')+notes
    PIECES.append((name,box,f'<g id="{name}"{at}>{body}</g>'))
def cup(d,w,col,ink=9): return f'<path d="{d}" fill="none" stroke="{INK}" stroke-width="{w+ink}" stroke-linecap="round" stroke-linejoin="round"/><path d="{d}" fill="none" stroke="{col}" stroke-width="{w}" stroke-linecap="round" stroke-linejoin="round"/>'

# ---------- quests: orders that hang in the kitchen, one below the other
def strings(xs): return ''.join(f'<path d="M{x} -86V6" stroke="{INK}" stroke-width="9"/><path d="M{x} -86V6" stroke="#F3D9A0" stroke-width="3.600"/>' for x in xs)
def order(w,h,base=PAPER,r=10,depth=9):
    """a slip on two strings"""
    return strings((66,w-66))+panel(0,0,w,h,r,depth,5,base,.30)
def order_far(w,h):
    """nobody has read it yet"""
    d=card(0,0,w,h,16,2)
    return strings((66,w-66))+inkpath(d,4.6,2)+clip(d,P(d,'#1F5D6C')+f'<path d="{d}" fill="#2A7484" transform="translate(0 -7)"/>')+f'<path d="{card(9,8,w-18,h-24,10,1.4)}" fill="none" stroke="#4A96A4" stroke-width="3" stroke-dasharray="15 11"/>'
def dish(c,rim): return cel(ell(0,0,47),c,sh=6,rm=0,ink=0)+f'<path d="{ell(0,0,37)}" fill="none" stroke="{rim}" stroke-width="2.600" opacity=".8"/>'
def dish_rim(c): return P(f'M-54 0a54 54 0 1 1 108 0a54 54 0 1 1 -108 0ZM-45 0a45 45 0 1 0 90 0a45 45 0 1 0 -90 0Z',INK,' fill-rule="evenodd" transform="translate(-.8 2)"')+f'<path d="{ell(0,0,49)}" fill="none" stroke="{mul(c,(.78,.64,.80))}" stroke-width="6"/><path d="{ell(0,-1.5,49)}" fill="none" stroke="{c}" stroke-width="4.400"/>'
def tick(s=1): return put(f'<path d="M-26 2L-8 20L28 -22" fill="none" stroke="{INK}" stroke-width="30" stroke-linejoin="round" stroke-linecap="round" transform="translate(-.8 2.500)"/><path d="M-26 2L-8 20L28 -22" fill="none" stroke="#5BBF2E" stroke-width="17" stroke-linejoin="round" stroke-linecap="round"/><path d="M-26 -1L-8 17L28 -25" fill="none" stroke="#A8EE4E" stroke-width="7" stroke-linejoin="round" stroke-linecap="round"/>',0,0,s)
def cat():
    """it has seen everything; not this"""
    F='#6B5B8E'; o=''
    for m in (1,-1): o+=f'<g transform="scale({m} 1)">'+cel(smooth([(20,-50,'c'),(34,-92,'c'),(68,-44,'c'),(52,-20)]),F,sh=7,rm=3,ink=5,inside=P(smooth([(34,-48,'c'),(40,-74,'c'),(56,-44,'c')]),'#F59AB4'))+'</g>'
    o+=cel(smooth([(-70,0),(-60,-40),(-30,-58),(0,-60),(32,-58),(62,-38),(70,2),(48,36),(0,46),(-48,36)]),F,sh=10,rm=3.6,ink=5.4,inside=''.join(leaf((x,-66),(x*.7,-34),0,3.4,'#4A3D6B') for x in (-16,0,16))+P(ell(0,30,38,24),'#D9CBE8'))
    for m in (1,-1): o+=cel(ell(m*27,-8,19,20),'#FFF6C8',shade='#E0C884',sh=4,rm=0,ink=4.2)+P(ell(m*27+1,-7,11,14),INK)+P(ell(m*27+5,-13,4,5),'#fff')+leaf((m*46,22),(m*84,14),0,2,INK)+leaf((m*46,28),(m*82,30),0,2,INK)
    return o+cel(smooth([(-8,12),(0,9),(8,12),(0,20)]),'#F2769A',sh=2,rm=0,ink=3)+cel(ell(0,31,6.5,7.5),'#6B1F3D',sh=0,rm=0,ink=3.2,off=.6)

def volunteer():
    """who wants to help? the cat does"""
    F='#6B5B8E'; arm=smooth([(60,46,'c'),(72,10),(78,-40),(74,-62),(86,-78),(106,-76),(114,-58),(104,-38),(104,8),(104,46,'c')])
    toes=''.join(P(ell(x,y,3.6,4.2),'#F59AB4') for x,y in ((82,-60),(93,-66),(104,-60)))+P(ell(93,-50,7,5.4),'#F59AB4')
    body=smooth([(-66,46,'c'),(-58,14),(-30,0),(30,0),(62,14),(70,46,'c')])
    return cel(body,F,sh=8,rm=0,ink=5.4)+put(cat(),0,-26)+cel(arm,F,sh=7,rm=3.2,ink=5.2,inside=toes)

# ---------- the way out of a run: sink or back door, in front of tiles that the game colours
W,H=788,312
def tiles():
    d=card(0,0,W,H,24,2.5); g=P(d,'#BFC9D6')
    for r in range(6):
        for c in range(13):
            x=c*64-(32 if r%2 else 0); g+=P(rrect(x+2.5,r*44+2.5,59,39,5),'#FFFFFF' if (r*5+c*3)%7 else '#E4EAF2')+P(f'M{x+8} {r*44+7}h30v4h-30z','#FFFFFF',' opacity=".9"')
    return P(card(5,10,W,H,24,2.5),INK,' opacity=".34"')+inkpath(d,5.4,2.6)+clip(d,g)
def within(body):
    d=card(0,0,W,H,24,2.5); return clip(d,body)+f'<path d="{card(3.5,3.5,W-7,H-8,21,2)}" fill="none" stroke="#FFFFFF" stroke-width="4" opacity=".45"/>'
def counter(y,c=OAK): return boards(-20,y,W+40,140,2,41,c,ink=5,r=4,edge=0)+P(f'M-20 {y}H{W+20}V{y+11}H-20Z','#F2C07E')
def suds(pts): return ''.join(cel(ell(x,y,r),'#E4F6FF',shade='#A9C4F0',sh=r*.3,rm=0,ink=3.8)+P(ell(x+r*.32,y-r*.36,r*.26),'#fff') for x,y,r in pts)
def dishes():
    """what goes back into the sink"""
    o=P(ell(4,66,100,14),INK,' opacity=".28"'); y=48
    for w,c,dx,rim in ((92,'#FFF6E4',0,'#F2476A'),(86,'#A9D8F2',7,'#FFFFFF'),(90,'#FFD9A8',-7,'#E58A4E'),(78,'#F7B6C4',5,'#FFFFFF'),(80,'#FFF6E4',-3,'#35A6E8')):
        o+=cel(ell(dx,y,w,w*.235),c,sh=6,rm=0,ink=4.8,inside=f'<path d="{ell(dx,y-2,w*.84,w*.18)}" fill="none" stroke="{rim}" stroke-width="3.600"/>'); y-=21
    o+=cel(smooth([(-46,-40),(-34,-58),(0,-64),(34,-56),(44,-40),(20,-30),(-22,-30)]),'#B5703F',sh=6,rm=2.6,ink=4.6,inside=P(ell(-10,-50,10,4),'#E0A070'))
    o+=cel(smooth([(40,-36,'c'),(56,-30),(58,-8),(52,4),(44,-8),(38,-26,'c')]),'#B5703F',sh=3,rm=0,ink=4)
    o+=put(cel(smooth([(-4,50,'c'),(-5,0),(-12,-12),(-12,-40,'c'),(-7,-40,'c'),(-6,-18),(-3,-18),(-2,-42,'c'),(3,-42,'c'),(4,-18),(7,-18),(8,-40,'c'),(13,-40,'c'),(13,-12),(5,0),(5,50,'c')]),'#DCE8F2',sh=4,rm=2,ink=4.4),18,-86,1,24)
    return o+suds(((-92,42,18),(-108,14,11),(92,46,16),(106,22,10),(-68,60,12),(66,62,10),(-84,-6,8),(96,-4,7)))
def cleanplate():
    """what you carry out of the kitchen"""
    o=P(ell(4,58,100,15),INK,' opacity=".28"')+cel(ell(0,38,98,27),'#FFFDF4',shade='#C9A9B4',sh=6,rm=0,ink=5)+f'<path d="{ell(0,36,85,21)}" fill="none" stroke="#35A6E8" stroke-width="4.500"/>'
    for x,y,s,r in ((-40,8,.78,-16),(42,8,.78,15),(0,-16,1.08,0)): o+=put(cu_myth(),x,y,s,r)
    for x,y,r in ((-84,-34,15),(80,-44,19),(96,6,10),(-100,12,9)): o+=sparkle(x,y,r,'#FFFDE8',3.6)
    return o
def mega(w=338,h=106):
    """twice the mythstones, for gems"""
    face=card(0,0,w,h-12,20,1.6)
    o=f'<path d="{card(-7,-6,w+14,h+14,25,2)}" fill="#FFF3A0" opacity=".9"/>'+button(0,0,w,h,GOLD,20,12,5.2)
    return o+clip(face,rays_in(w/2,h*.45,w,'#FFD95E')+f'<path d="{face}" fill="none" stroke="#FFF6B8" stroke-width="7" transform="translate(0 3)"/>')
def tap():
    o=cup('M0 92V-6Q0 -44 42 -44T84 -8V4',20,'#C6D6E6',10)+f'<path d="M-4 84V-8Q-2 -42 38 -48" fill="none" stroke="#F4FAFF" stroke-width="5" stroke-linecap="round"/>'
    o+=cel(rrect(-24,80,48,20,7),'#C6D6E6',sh=4,rm=2,ink=4.8)+cup('M-4 34H-34',8,'#C6D6E6')+cel(ell(-42,34,13),'#F2364F',sh=4,rm=2.2,ink=4.6)
    return o+cel(smooth([(84,14,'c'),(94,34),(84,46),(74,34)]),'#8FDCF7',sh=3,rm=0,ink=3.8)
def sink():
    o=counter(206)+put(tap(),120,96,1)
    o+=put(dishes(),222,196,1.02)
    # the steel edge hides what already lies under water
    basin=smooth([(52,226,'c'),(390,226,'c'),(384,262),(358,330,'c'),(84,330,'c'),(58,262)])
    o+=suds(((96,228,24),(132,234,19),(344,230,25),(306,236,18),(168,238,15),(270,238,16),(222,240,21),(370,226,13),(72,222,13)))
    o+=cel(basin,'#B9C9DC',sh=9,rm=0,ink=5.2,inside=leaf((90,262),(220,258),0,3,'#E9F2FA')+leaf((300,280),(352,276),0,2.6,'#8FA3BE'))+cel(rrect(40,222,362,19,8),'#DCE8F2',sh=5,rm=2,ink=5)
    return within(o)
def backdoor():
    """who has had enough goes out through the garden"""
    o=P('M52 40H268V320H52Z','#FFE9A8')+clip('M62 50H258V320H62Z',P('M62 50H258V200H62Z','#9FE0F2')+P(ell(206,92,26),'#FFF6C8')+P(smooth([(50,190),(110,150),(170,176),(230,146),(270,186),(270,330,'c'),(50,330,'c')]),'#8FCB5E')+P(smooth([(130,330,'c'),(150,250),(140,210),(166,182),(182,184),(180,214),(200,256),(226,330,'c')]),'#F4EFB4')+suds(()) )
    o+=f'<path d="M52 322V40H268V322" fill="none" stroke="{INK}" stroke-width="24" stroke-linejoin="round"/><path d="M52 322V40H268V322" fill="none" stroke="{OAK}" stroke-width="13" stroke-linejoin="round"/>'
    o+=cel(smooth([(262,46,'c'),(352,68,'c'),(352,330,'c'),(262,330,'c')]),'#E2574C',sh=9,rm=3.4,ink=5.2,inside=P('M284 92L332 102V172L284 168Z','#F79A86')+P('M284 204L332 206V300H284Z','#F79A86'))+cel(ell(338,206,8),'#FFD23F',sh=3,rm=1.6,ink=4)
    o+=counter(268,'#9A6A58')+cel(smooth([(76,286,'c'),(246,286,'c'),(270,322,'c'),(54,322,'c')]),'#5BA64A',sh=5,rm=0,ink=4.4)
    # the apron stays behind
    hook=cup('M396 66V86Q396 96 386 94',7,'#FFD23F')
    o+=cel(smooth([(384,104,'c'),(408,104,'c'),(414,132),(434,148),(430,222,'c'),(362,222,'c'),(358,148),(378,132)]),'#FFF6E4',shade='#D3B4C0',sh=7,rm=0,ink=4.8,inside=P('M372 170H420V196H372Z','#F2476A'))+cup('M386 106Q396 84 406 106',4,'#F2476A',7)+hook
    return within(o)

# ---------- the merchant's stall
def peek():
    """he looks over the edge of his roof"""
    g=clip('M-140 -260H160V6H-140Z',put(goblin(),0,28,.84,-2))
    for x,a in ((-92,-6),(112,8)): g+=put(''.join(cel(rrect(-22+i*13,-10,14,30,7),GOBS,sh=4,rm=2,ink=4) for i in range(4)),x,2,1,a)
    return g
def eyes():
    """somebody is in the closed stall"""
    return ''.join(cel(ell(x,0,19,20),'#FFF6C8',shade='#E0C884',sh=4,rm=0,ink=4.2)+P(ell(x+5,3,6,9),INK)+P(ell(x+7,-1,2.4,3),'#fff') for x in (-27,27))
def stall_closed():
    """shutters down"""
    w,h=788,250; d=card(0,0,w,h,20,2.5)
    o=P(card(5,10,w,h,20,2.5),INK,' opacity=".34"')+inkpath(d,5.4,2.6)+clip(d,P(d,'#3B2344'))
    s=''
    for i,(y,t) in enumerate(((-4,0),(102,-1.2),(150,.6),(198,-.4))):
        hh=44 if i else 50
        s+=f'<g transform="rotate({t} 394 {y})">'+boards(-16,y,w+32,hh,1,50+i,'#B9805A',ink=4.6,r=6,edge=7)+nail(26,y+hh/2-3)+nail(w-26,y+hh/2-3)+'</g>'
    o+=clip(d,s)
    # crates and a sack in front
    o+=put(P(ell(60,96,84,12),INK,' opacity=".35"')+boards(0,0,112,92,3,61,OAK,ink=5,r=8,edge=8)+put(cel(smooth([(-34,46,'c'),(-42,4),(-26,-24),(-10,-34),(-16,-52,'c'),(16,-52,'c'),(10,-34),(28,-24),(44,6),(36,46,'c'),(0,52)]),'#D9A05E',sh=8,rm=3.2,ink=5)+put(cu_token(),2,10,.42),150,46,1),40,160)
    return o

def crate():
    """what it holds is not for sale yet"""
    w,h=252,262; o=boards(0,0,w,h,5,71,'#B9805A',ink=5,r=16,edge=10)
    for a in (((20,18),(w-20,h-30)),((w-20,18),(20,h-30))):
        (x0,y0),(x1,y1)=a; L=math.hypot(x1-x0,y1-y0); o+=f'<g transform="translate({x0} {y0}) rotate({math.degrees(math.atan2(y1-y0,x1-x0)):.1f})">'+cel(rrect(0,-13,L,26,4),'#A86F4C',sh=5,rm=2,ink=4)+'</g>'
    for x,y in ((16,15),(w-16,15),(16,h-26),(w-16,h-26)): o+=nail(x,y,5)
    return o+put(g_lock(),w/2,h/2-4,1.7)
def note():
    """pinned to the shutters"""
    return f'<g transform="rotate(-2 180 70)">{panel(0,0,370,132,8,7,4.6,PAPER,.34)}</g>'+put(tack(),186,4,1.1)

# ---------- coming home
def signpost():
    """tells how far the compass is"""
    o=P(ell(2,72,44,9),INK,' opacity=".30"')+cel(rrect(-8,-34,16,108,5),'#A8683F',sh=5,rm=2.2,ink=4.8)
    return o+cel(smooth([(-56,-60,'c'),(0,-64),(40,-58,'c'),(66,-34,'c'),(40,-6,'c'),(0,-2),(-58,-8,'c')]),HONEY,sh=7,rm=3.2,ink=5.2,inside=leaf((-46,-42),(10,-44),0,1.8,'#C98A4E')+leaf((-30,-18),(34,-20),0,1.8,'#C98A4E'))

# ---------- the scroll of a result
def scroll(w=764,h=880):
    """baking paper that hangs from a rolling pin"""
    d=smooth([(0,0,'c'),(-5,h*.3),(4,h*.7),(-3,h-24,'c'),(w*.25,h-10),(w*.7,h-27),(w+3,h-14,'c'),(w-4,h*.66),(w+5,h*.3),(w,0,'c')],k=.34)
    return P(d,INK,' opacity=".45" transform="translate(8 18)"')+inkpath(d,6.4,3)+clip(d,P(d,'#DDB57C')+f'<path d="{d}" fill="{PAPER}" transform="translate(0 -14)"/>'+P(f'M-10 0h{w+20}v70h-{w+20}z','#C99A62',' opacity=".55"')+P('M-10 0h20v1200h-20z','#EBD0A0')+P(f'M{w-8} 0h20v1200h-20z','#EBD0A0'))
def served(w=684,h=440):
    """the reward comes on a table"""
    d=card(0,0,w,h,24,2.4)
    o=inkpath(d,6,2.6)+clip(d,P(d,'#FFB35C')+rays_in(w/2,h*.52,620,'#FFC98A',16,4)+P(ell(w/2,h*.47,200,186),'#FFF1D0',' opacity=".6"')+P(f'M0 {h-74}h{w}v90h-{w}z','#E2574C')+''.join(P(f'M{i*50} {h-74}h25v90h-25z','#FFF1D0',' opacity=".55"') for i in range(15)))
    return o+P(ell(w/2+6,h-40,196,34),INK,' opacity=".22"')+cel(ell(w/2,h-52,186,46),'#FFFDF4',shade='#C9A9B4',sh=9,rm=0,ink=6)+f'<path d="{ell(w/2,h-55,158,35)}" fill="none" stroke="#FFC531" stroke-width="6"/>'
def onsale(w=572,h=256):
    """the merchant's counter, in the best light"""
    d=card(0,0,w,h,20,2)
    return inkpath(d,4.6,2)+clip(d,P(d,'#7ED0F0')+rays_in(w/2,h*.5,620,'#A4E0F6',16,4)+P(f'M0 {h-50}h{w}v80h-{w}z','#E2574C')+''.join(P(f'M{i*40} {h-50}h20v70h-20z','#FFF1D0',' opacity=".55"') for i in range(15)))+P(ell(w/2,h-42,112,15),INK,' opacity=".25"')
def confetto(): return '<path d="M-11 -5Q0 -9 11 -4L9 5Q0 1 -9 6Z" fill="#FFFFFF"/>'

# ---------- pages of the hub
def book(w=804,h=1330):
    """it lies open on the table, as long as the page needs"""
    o=P(card(6,10,w-4,h+4,26,2),'#2A1733',' opacity=".45"')+inkpath(card(0,0,w,h,24,2),5.4,2.6)+P(card(0,0,w,h,24,2),'#C23A4E')+P(card(0,0,w,20,10,2),'#F0707A')
    for i in range(3): o+=P(card(14,12,w-28,h-24-i*7,14,1),('#CDA06A','#F3DCAE','#DDB57C')[i])
    return o+P(card(14,12,w-28,h-46,14,1),PAPER)+f'<path d="{card(26,22,w-52,h-66,10,1)}" fill="none" stroke="#E9D0A0" stroke-width="3"/>'

# ---------- options: signs on the switches' left
def o_music():
    """kitchen radio"""
    o=cup('M18 -26L34 -46',4,'#DCE8F2',7)+cel(card(-42,-28,84,62,14,2),'#E2574C',sh=7,rm=3,ink=5)+cel(ell(-16,4,17),'#5B2333',sh=0,rm=0,ink=3.4)+''.join(P(ell(-16+x,4+y,2.4),'#F79A86') for x in (-8,0,8) for y in (-8,0,8))
    return o+P(rrect(10,-14,24,12,4),'#FFF1D0')+P('M18 -14h3v12h-3z','#F2364F')+cel(ell(22,14,8),'#FFD23F',sh=3,rm=1.4,ink=3.6)
def o_sound():
    """a kettle that whistles"""
    o=cup('M-22 -20Q-20 -44 4 -44T28 -20',7,'#5B4A6E',8)+cup('M32 4L46 -14',11,'#C6D6E6',8)
    o+=cel(smooth([(-30,-14,'c'),(4,-24),(36,-14,'c'),(44,14),(36,34,'c'),(2,39),(-32,34,'c'),(-40,14)]),'#C6D6E6',sh=8,rm=3.2,ink=5)+cel(ell(3,-23,9,6),'#F2364F',sh=2,rm=0,ink=4)
    return o+''.join(f'<path d="M{x} {y}q6 -7 0 -14" fill="none" stroke="#FFFFFF" stroke-width="5" stroke-linecap="round"/>' for x,y in ((52,-24),(62,-30)))
def o_language():
    """everybody talks at dinner"""
    b=lambda c,t: cel(smooth([(-32,-22,'c'),(32,-22,'c'),(34,14,'c'),(-2,16,'c'),(-16,32,'c'),(-16,16,'c'),(-34,14,'c')],k=.2),c,sh=6,rm=2.8,ink=4.8)+t
    return put(b('#35B8F2',''.join(P(rrect(x-3.6,-7,7.2,7.2,3.6),'#fff') for x in (-14,0,14))),-10,-10,.94)+f'<g transform="translate(14 12) scale(-.8 .8)">{b("#FFC531","")}</g>'+P(rrect(-2,3,30,5,2.5),'#7A2E1A')+P(rrect(-2,13,20,5,2.5),'#7A2E1A')
def o_support():
    """a letter to the kitchen"""
    return cel(card(-40,-26,80,56,8,1.6),'#FFF6E4',shade='#D3B4C0',sh=6,rm=0,ink=4.8,inside=f'<path d="M-38 -24L0 8L38 -24" fill="none" stroke="#C9A07A" stroke-width="4.500" stroke-linejoin="round"/>')+cel(ell(0,10,11),'#F2364F',sh=3,rm=1.8,ink=3.8)
def o_wiki():
    """grandmother's cookery book"""
    return cel(card(-32,-38,64,76,7,1.6),'#8E4FD0',sh=7,rm=3,ink=5,inside=P('M-40 24H40V40H-40Z','#FFF1D0')+P('M-34 -40H-22V40H-34Z','#6A35A8'))+cel(ell(5,-8,14),'#FFF1D0',sh=3,rm=0,ink=3.2)+P('M-1 -17h4v8h2v-8h4v10q0 3 -3 4v9h-4v-9q-3 -1 -3 -4z','#8E4FD0')
def o_community():
    """three round a table"""
    o=''.join(cel(ell(x,y,14,15),c,sh=4,rm=2,ink=4.4)+P(ell(x-4,y,2,3),INK)+P(ell(x+5,y,2,3),INK) for x,y,c in ((-26,-12,'#FFC594'),(0,-22,'#A9DB7C'),(27,-12,'#E0A070')))
    return o+cel(smooth([(-46,6,'c'),(0,-4),(46,6,'c'),(38,22),(0,30),(-38,22)]),'#E2574C',sh=5,rm=2.4,ink=4.8,inside=''.join(P(f'M{x} -10h9v50h-9z','#FFF1D0',' opacity=".6"') for x in range(-44,50,20)))+cel(rrect(-5,26,10,16,3),OAK,sh=2,rm=0,ink=4)
def o_jar():
    """a jar with a cloud, where the cat can't reach it"""
    return cel(smooth([(-27,-32,'c'),(27,-32,'c'),(40,-14),(40,28),(30,43,'c'),(0,45),(-30,43,'c'),(-40,28),(-40,-14)]),'#BFE6F6',shade='#8FBEDC',sh=7,rm=0,ink=5)+P(smooth([(-29,24),(-32,11),(-20,3),(-13,-11),(6,-13),(17,-2),(30,6),(28,22),(16,28),(-16,28)]),'#FFFFFF')+P(smooth([(-29,24),(-12,19),(8,21),(28,22),(16,28),(-16,28)]),'#CFE0F0')+leaf((-31,-10),(-32,14),-3,5,'#E6F7FD')
def o_trash():
    return cup('M-10 -36Q0 -46 10 -36',5,'#8A94B0',7)+cel(smooth([(-28,-22,'c'),(28,-22,'c'),(22,40,'c'),(0,42),(-22,40,'c')]),'#A8B4CE',sh=6,rm=2.6,ink=4.8,inside=''.join(leaf((x,-14),(x*.85,34),0,2.2,'#66708E') for x in (-12,1,14)))+cel(rrect(-36,-34,72,13,6),'#C6D0E4',sh=4,rm=2,ink=4.6)
def o_credits():
    """who cooks here"""
    return cel(smooth([(-24,2,'c'),(-42,-10),(-38,-32),(-16,-34),(0,-46),(18,-34),(38,-32),(42,-10),(24,2,'c'),(0,6)]),'#FFFDF4',shade='#D3C0DC',sh=6,rm=0,ink=4.8)+cel(rrect(-26,-2,52,20,5),'#FFFDF4',shade='#D3C0DC',sh=5,rm=0,ink=4.8)+P(lightstar(0,8,7.5,3.2,5,'',-90),'#F2476A')+P(ell(0,34,24,5),INK,' opacity=".16"')
def o_advanced():
    """knobs of the oven"""
    o=cel(card(-40,-30,80,62,12,2),'#5B4A6E',sh=7,rm=3,ink=5)
    for x,a in ((-18,-40),(18,50)): o+=put(cel(ell(0,0,15),'#FFF1D0',shade='#D7BFCB',sh=4,rm=0,ink=3.6)+P('M-2.500 -13h5V2h-5z','#F2364F'),x,2,1,a)
    return o
def o_copy(): return cel(card(-14,-24,34,40,5,1),'#D9B98A',sh=4,rm=0,ink=4)+cel(card(-22,-14,34,40,5,1),'#FFF6E4',shade='#D3B4C0',sh=4,rm=0,ink=4,inside=''.join(P(rrect(-15,y,w,3.4,1.7),'#A0683F') for y,w in ((-5,20),(3,20),(11,13))))
# White wood takes on the colour that tells whether the player is signed in; the prizes stand on it.
WOOD=dict(shade='#BFB2C8',rim='#FFFFFF')
def o_trophy(): return cel(rrect(-17,20,34,14,3),'#EDE6F0',sh=4,rm=0,ink=4.6,**WOOD)+cel(rrect(-28,31,56,14,5),'#FFFFFF',sh=4,rm=2,ink=4.6,**WOOD)
def o_trophy_prize():
    o=''.join(f'<path d="M{m*20} -30Q{m*48} -32 {m*37} -7Q{m*30} 7 {m*12} 7" fill="none" stroke="{c}" stroke-width="{w}"/>' for c,w in ((INK,16),('#FFC531',7)) for m in (1,-1))
    o+=cel(rrect(-6,8,12,15,3),'#F0A81E',sh=2,rm=0,ink=4.6)
    return o+cel(smooth([(-29,-41,'c'),(0,-39),(29,-41,'c'),(25,-4),(8,13,'c'),(-8,13,'c'),(-25,-4)]),'#FFC531',sh=8,rm=3,ink=4.8,inside=leaf((-19,-34),(-14,-8),-2,5,'#FFF3B0'))+P(lightstar(3,-17,12,5,5,'',-90),'#FFF6C8')
def o_board():
    return ''.join(cel(card(x,y,28,44-y,4,.8),c,sh=5,rm=2.2,ink=4.6,**WOOD) for x,y,c in ((-42,16,'#F1EBF4'),(14,24,'#E6DDEA'),(-14,2,'#FFFFFF')))
def o_board_prize():
    """gold, silver and bronze, on plates of course"""
    o=''.join(cel(ell(x,y,r),c,sh=r*.3,rm=r*.16,ink=4.2)+P(ell(x,y,r*.5),i) for x,y,r,c,i in ((-29,1,11,'#C6D6E6','#EEF5FB'),(28,10,10,'#D98A4A','#F2B57E')))
    return o+cel(lightstar(0,-21,24,11.5,5,'',-90),'#FFC531',sh=5,rm=2.4,ink=4.8)
def o_lid(): return cel(rrect(-32,-46,64,19,6),'#FFFFFF',sh=5,rm=2.4,ink=4.8,**WOOD)

def build():
    add('order',order(822,126),(0,0,822,126),(96,30,96,38))
    add('order-done',order(760,126,'#FFFFFF'),(0,0,760,126),(96,30,96,38))
    add('order-far',order_far(760,126),(0,0,760,126))
    add('dish',dish('#FFE9BE','#E2B878'),(-50,-50,100,100)); add('dish-done',dish('#F7CF5C','#FFF0A8'),(-50,-50,100,100)); add('dish-dark',dish('#5E4A78','#8A74A8'),(-50,-50,100,100))
    add('dish-rim',dish_rim('#D9C6B4'),(-50,-50,100,100)); add('dish-rim-done',dish_rim('#FFC531'),(-50,-50,100,100))
    add('tick',tick(),(-40,-36,80,72)); add('cat',cat(),(-72,-92,144,138))
    add('tiles',tiles(),(0,0,W,H)); add('sink',sink(),(0,0,W,H)); add('back-door',backdoor(),(0,0,W,H))
    add('dishes',dishes(),(-108,-130,216,210)); add('clean-plate',cleanplate(),(-100,-70,200,136))
    add('merchant-peeks',peek(),(-110,-130,240,130)); add('eyes',eyes(),(-46,-20,92,40)); add('stall-closed',stall_closed(),(0,0,788,250))
    add('crate',crate(),(0,0,252,262)); add('note',note(),(0,0,370,132)); add('disc',P(ell(0,0,93,66),'#FFFFFF'),(-93,-66,186,132))
    add('scroll',scroll(),(0,0,764,880),(40,90,40,60)); add('served',served(),(0,0,684,440)); add('confetti',confetto(),(-11,-9,22,15))
    add('frame',P(card(6,13,780,1225,34,3),INK,' opacity=".45"')+boards(0,0,780,1225,9,12,OAK,ink=5.6,r=34,edge=13),(0,0,780,1225),(60,60,60,60))
    add('on-sale',onsale(),(0,0,572,256))
    add('button-mega',mega(),(0,0,338,106))
    add('book',book(),(0,0,804,1330),(60,60,60,80))
    add('signpost',signpost(),(-60,-64,126,140))
    for n,g in (('music',o_music()),('sound',o_sound()),('language',o_language()),('support',o_support()),('wiki',o_wiki()),('community',o_community()),('jar',o_jar()),('trash',o_trash()),('credits',o_credits()),('advanced',o_advanced()),('copy',o_copy()),('trophy',o_trophy()),('trophy-prize',o_trophy_prize()),('ranks',o_board()),('ranks-prize',o_board_prize()),('jar-lid',o_lid())):
        add('option-'+n,g,(-46,-46,92,92))
    add('cat-volunteer',volunteer(),(-76,-118,196,164))
    x=y=row=0; out=''
    for name,(bx,by,bw,bh),g in PIECES:
        if x and x+bw>1600: x=0; y+=row+90; row=0
        out+=f'\n<g transform="translate({f(x-bx+60)} {f(y-by+60)})">{g}</g>'; x+=bw+80; row=max(row,bh)
    return svg(1760,int(y+row+120),out)
if __name__=='__main__':
    PRE[0]='mp'
    s=build(); open(OUT,'w').write(s+'\n'); print(len(PIECES),'pieces,',len(s)//1000,'KB')
