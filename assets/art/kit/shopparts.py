"""Draws ../screens/shop.svg: the offer's stall, what it sells, the opening of a pack, the film, the warnings."""
import os
from pack_opening import *
from shop import fan as charmfan
from skilltree import g_clock
OUT=os.path.join(os.path.dirname(os.path.abspath(__file__)),'..','screens','shop.svg')
PIECES=[]
def add(name,body,box,slice=None,notes=''):
    at=f' data-box="{" ".join(f(v) for v in box)}"'+(f' data-slice="{" ".join(map(str,slice))}"' if slice else '')+notes
    PIECES.append((name,box,f'<g id="{name}"{at}>{body}</g>'))

# ---------- the special offer: he leans out of his stall
W,H=788,300; TOP=H-76
def ground(c1='#7C2352',c2='#942E62',glow='#FFC25A'):
    d=card(0,0,W,H,24,2)
    return P(card(5,10,W,H,24,2),INK,' opacity=".34"')+inkpath(d,5.4,2.6)+clip(d,P(d,c1)+rays_in(W*.50,H*.60,W,c2,18,3)+P(ell(W*.49,H*.52,170,130),glow,' opacity=".32"'))
def night():
    """everybody is in bed but the merchant"""
    d=card(0,0,W,H,24,2); g=P(d,'#33306E')+rays_in(W*.50,H*.60,W,'#3D3A80',18,3)+P(ell(W*.49,H*.50,180,130),'#6A66B8',' opacity=".55"')
    g+=P('M73.3 70.1A42 42 0 1 0 105.5 134.5A36 36 0 1 1 73.3 70.1Z','#FFF0B8')
    for x,y,r in ((38,44,8),(112,198,7),(262,196,7),(384,196,6),(530,112,7),(526,190,6)): g+=P(lightstar(x,y,r,r*.34,4,'',0),'#FFF6C8')
    return P(card(5,10,W,H,24,2),INK,' opacity=".34"')+inkpath(d,5.4,2.6)+clip(d,g)
def counter():
    """covers the feet of what stands on it, and frames it all"""
    d=card(0,0,W,H,24,2)
    return clip(d,boards(-20,TOP-2,W+40,100,2,33,OAK,ink=5,r=4,edge=0))+f'<path d="{d}" fill="none" stroke="{INK}" stroke-width="5"/><path d="{card(4,4,W-8,H-8,20,2)}" fill="none" stroke="#FFCF5A" stroke-width="5"/>'
def merchant(feast=False):
    """0,0 is the counter's edge below him"""
    coat='#7A5CB8'; o=clip('M-160 -320H190V0H-160Z',put(cel(smooth([(-96,90,'c'),(-86,10),(-40,-16),(44,-16),(92,10),(104,90,'c')]),coat,sh=10,rm=4,ink=5.4)+cel(smooth([(-50,-12),(0,-26),(56,-12),(40,14),(0,22),(-36,14)]),'#FFF1D0',shade='#D7BFCB',sh=6,rm=0,ink=5),0,-28,1))
    o+=put(goblin(),0,-36,.93,-3)
    if feast:
        # a sprig of green and snow on the purse; a red scarf against the draught
        o+=cel(smooth([(-58,-30),(0,-18),(60,-32),(66,-8),(4,10),(-62,-6)]),'#E2404E',sh=6,rm=3,ink=5,inside=''.join(P(f'M{x} -50h10v80h-10z','#FFF1D0') for x in (-46,-16,14,44)))
        o+=put(''.join(cel(smooth([(0,0,'c'),(14,-16),(40,-20),(64,-8,'c'),(44,4),(20,8)]),'#3F9A4A',sh=4,rm=2.2,ink=4.4) if m>0 else f'<g transform="scale(-1 1)">'+cel(smooth([(0,0,'c'),(14,-16),(40,-20),(64,-8,'c'),(44,4),(20,8)]),'#3F9A4A',sh=4,rm=2.2,ink=4.4)+'</g>' for m in (1,-1))+''.join(cel(ell(x,y,10),'#F2364F',sh=3,rm=1.8,ink=4) for x,y in ((-8,-4),(9,-6),(1,7))),40,-196,.9,8)
        o+=put(cel(smooth([(-94,0),(-80,-20),(-52,-30),(-18,-36),(10,-28),(44,-38),(78,-28),(96,-2),(74,8),(40,-6),(6,4),(-34,-8),(-66,6)]),'#FFFFFF',shade='#C9D6F2',sh=6,rm=0,ink=4.6),0,-206,.92,-6)
    return o+put(ghand(),116,-12,1.0,-12)+put(fist(GOBS,'#FFF1D0','#D7BFCB',.8),-94,-8,1,0)
def sign(w=300,h=48): return wood(0,0,w,h,1,8,OAK,14,7,5,0)
def sign_feast(w=300,h=48):
    """the same board, dressed up"""
    o=wood(0,0,w,h,1,8,'#C23A4E',14,7,5,0)
    for m,x in ((1,8),(-1,w-8)): o+=f'<g transform="translate({x} 8) scale({m*.62} .62)">'+''.join(f'<g transform="rotate({a})">'+cel(smooth([(0,0,'c'),(14,-14),(40,-16),(58,-4,'c'),(40,6),(16,8)]),'#3F9A4A',sh=4,rm=2.2,ink=5)+'</g>' for a in (150,40))+''.join(cel(ell(a,b,11),'#FFD23F',sh=3,rm=1.8,ink=4.6) for a,b in ((-7,4),(10,-2)))+'</g>'
    return o
def star(): return cel(lightstar(0,0,45,35,12,'',5),'#F2364F',sh=7,rm=3,ink=5)
def tag(w=170,h=50):
    """hangs from the goods"""
    return f'<path d="M20 18Q-8 -8 -34 -20" fill="none" stroke="{INK}" stroke-width="8"/><path d="M20 18Q-8 -8 -34 -20" fill="none" stroke="#F3D9A0" stroke-width="3.400"/>'+cel(smooth([(0,h/2),(22,0,'c'),(w,0,'c'),(w,h,'c'),(22,h,'c')],k=.1),'#FFD23F',sh=5,rm=2.6,ink=4.6)+P(ell(22,h/2,6.5),INK)

# ---------- what the offers sell; they stand on 0,0
def stand(w=110): return P(ell(4,0,w,13),INK,' opacity=".30"')
def platter(w,c='#DCE8F2'): return cel(smooth([(-w,-16,'c'),(w,-16,'c'),(w*.72,4),(w*.34,10,'c'),(-w*.34,10,'c'),(-w*.72,4)]),c,sh=6,rm=3,ink=5)+cel(ell(0,-16,w,w*.085),mix(c,'#FFFFFF',.4),sh=3,rm=0,ink=4.4)
def starter():
    """a full plate to begin with"""
    o=stand(132)+put(gems(((-96,-30,.62,-12),(98,-30,.62,12),(-64,-38,.66,-4),(68,-38,.66,6))),0,0)
    o+=put(i_opener(),-66,-98,1.62,-24)+put(i_glove(),70,-92,1.56,14)+put(i_burger(),2,-78,1.62)
    return o+platter(142)
def runes():
    """alphabet soup for rings"""
    o=stand(122)
    for el,pth,x,y,r in (('ice',R_I,-62,-78,-20),('earth',R_E,62,-80,18),('lightning',R_L,-24,-104,-6),('fire',R_F,28,-106,8)): o+=put(rune(el,pth),x,y,1.06,r)
    o+=cel(smooth([(96,-60,'c'),(148,-150),(158,-146),(110,-50,'c')]),'#DCE8F2',sh=4,rm=2,ink=4.8)
    o+=cel(smooth([(-116,-58,'c'),(116,-58,'c'),(92,-14),(52,4,'c'),(-52,4,'c'),(-92,-14)]),'#F2476A',sh=11,rm=4.4,ink=5.6,inside=P('M-130 -36H130V-24H-130Z','#FFE0E6')+''.join(P(ell(x,-9,6),'#FFE0E6') for x in range(-72,80,36)))
    return o+cel(ell(0,-58,116,9),'#FFC2CE',sh=3,rm=0,ink=4.4)
def present(x,y,s,c,r='#FFD23F',a=0):
    b=cel(card(-44,-60,88,62,7,1.4),c,sh=8,rm=3.4,ink=5,inside=P('M-9 -80H9V10H-9Z',r))+cel(card(-50,-76,100,24,7,1.2),mix(c,'#FFFFFF',.16),sh=5,rm=2.6,ink=5,inside=P('M-9 -90H9V0H-9Z',r))
    return put(b+''.join(f'<g transform="translate(0 -76) scale({m} 1)">'+cel(smooth([(0,0,'c'),(10,-26),(36,-30),(38,-10)]),r,sh=4,rm=2,ink=4.4)+'</g>' for m in (1,-1)),x,y,s,a)
def feast():
    """more presents than table"""
    o=stand(140)+present(-84,-2,1.0,'#35A6E8','#FFF1D0',-3)+present(84,-2,1.0,'#5BBF2E','#FFF1D0',4)+present(0,-6,1.34,'#E2404E')
    return o+put(cu_gem(),-40,-14,.6,-10)+put(cu_token(),44,-12,.56)+put(cu_scrap(),-112,-8,.5,20)+put(cu_gem(),112,-10,.5,10)
def pajamas(c,pat,trim):
    """a shirt and trousers that dry together; 0,0 is the line"""
    o=cel(smooth([(-22,60,'c'),(-26,128,'c'),(-4,130,'c'),(0,84,'c'),(4,130,'c'),(26,128,'c'),(22,60,'c')],k=.2),c,sh=6,rm=2.6,ink=4.8,inside=pat)
    o+=cel(smooth([(-20,4,'c'),(20,4,'c'),(52,30),(40,50,'c'),(27,42,'c'),(27,78,'c'),(0,82),(-27,78,'c'),(-27,42,'c'),(-40,50,'c'),(-52,30)],k=.24),c,sh=7,rm=3,ink=5,inside=pat)
    return o+cel('M-13 4L0 18L13 4Z',trim,sh=0,rm=0,ink=3.6)+''.join(P(ell(0,y,3.2),INK) for y in (30,46,62))+''.join(cel(rrect(x-4,-10,8,22,3),OAK,sh=2,rm=0,ink=3.6) for x in (-16,16))
def dots(c): return ''.join(P(ell(x+(9 if i%2 else 0),y,4.6),c) for i,y in enumerate(range(6,140,17)) for x in range(-60,66,19))
def lines(c): return ''.join(P(f'M{x} -10h7v160h-7z',c) for x in range(-60,66,16))
def stars(c): return ''.join(P(lightstar(x+(13 if i%2 else 0),y,7,2.8,5,'',-90),c) for i,y in enumerate(range(10,140,21)) for x in range(-60,66,27))
def washline():
    """from the stall to the lamp post"""
    return f'<path d="M-230 -176Q0 -140 230 -186" fill="none" stroke="{INK}" stroke-width="9"/><path d="M-230 -176Q0 -140 230 -186" fill="none" stroke="#F3D9A0" stroke-width="3.600"/>'+put(pajamas('#8E4FD0',stars('#FFE28A'),'#FFE28A'),0,-158,1.04)
def banquet():
    """nobody eats this much"""
    o=stand(138); pts=[]
    for row,(n,y,s) in enumerate(((6,-34,.72),(5,-62,.74),(4,-90,.76),(3,-118,.78),(1,-148,.92))):
        for i in range(n): pts.append(((i-(n-1)/2)*44,y,s,(i-(n-1)/2)*6))
    o+=gems(pts[::-1])+platter(144,'#FFD96A')
    return o+''.join(sparkle(x,y,r,'#FFFDE8',3.4) for x,y,r in ((-108,-96,13),(112,-112,16),(-66,-142,10)))
def riftdish():
    """comes out of the gate while it is still hot"""
    o=stand(130)+cel(smooth([(-70,-6,'c'),(-84,-60),(-66,-124),(0,-158),(66,-124),(84,-60),(70,-6,'c')]),'#6E5AB0',sh=11,rm=4.4,ink=5.6)+cel(smooth([(-46,-6,'c'),(-56,-60),(-42,-104),(0,-126),(42,-104),(56,-60),(46,-6,'c')]),'#FF6FCB',shade='#B03AA0',sh=9,rm=0,ink=4.8,inside=P(smooth([(-26,-4),(-34,-58),(0,-98),(34,-58),(26,-4)]),'#FFC2EC')+P(smooth([(-12,-4),(-16,-48),(0,-70),(16,-48),(12,-4)]),'#FFF6FF'))
    o+=put(gems(((-86,-26,.66,-12),(86,-26,.66,12),(-54,-22,.6,-4),(56,-22,.6,6))),0,0)+put(cu_scrap(),-22,-26,.62,10)+put(cu_scrap(),22,-22,.58,-14)
    return o+platter(134,'#C9B8F0')

def flames(k):
    """the gate has been on the stove for too long"""
    o=''
    for i,(x,h) in enumerate(((-104,70),(-66,104),(-24,136),(22,142),(64,110),(104,74))):
        h*=(1,.86,1.1)[(i+k)%3]; t=((i+k)%3-1)*9; w=25+h*.05
        for q,c in ((1,'#FF5A2B'),(.68,'#FFA12B'),(.38,'#FFE36A')):
            o+=P(smooth([(x-w*q,0),(x-w*q*.9,-h*q*.38),(x-w*q*.2,-h*q*.66),(x+t*q,-h*q,'c'),(x+w*q*.5,-h*q*.58),(x+w*q,-h*q*.26),(x+w*q*.8,0)]),c)
    return o

# ---------- small things on the tiles
def clock(): return put(g_clock(),0,0,.92)
def note(w=200,h=40): return P(card(0,0,w,h,14,1.2),'#2E1430',' opacity=".9"')
def stamp(w=132,h=38): return cel(card(0,0,w,h,9,1),'#F2364F',sh=4,rm=2,ink=4.4)

# ---------- a pack is opened
def kitchen():
    """rays from the tin, up to the edges of the highest screen"""
    o='<rect x="-4" y="-130" width="828" height="1720" fill="#3A1238"/>'+clip('M-4 -130H824V1590H-4Z',rays_in(410,560,1300,'#5E1F58',18,3))+P(ell(410,520,400,400),'#8E3A8A',' opacity=".55"')+P(ell(410,520,300,300),'#C05AB0',' opacity=".45"')
    o+=P('M-4 1268H824V1590H-4Z','#6B2A5E')+P('M-4 1268H824V1282H-4Z','#B0609A')+clip('M-4 1282H824V1590H-4Z',''.join(P(f'M{x} 1282L{x+28} 1282L{410+(x+28-410)*1.9:.0f} 1590L{410+(x-410)*1.9:.0f} 1590Z','#7E3870') for x in range(-60,900,68)))
    o+=clip('M-4 -130H824V1590H-4Z',P('M900 -130L548 1322Q410 1356 272 1322L-80 -130Z','#F7A8E8',' opacity=".12"')+P('M690 -130L500 1322Q410 1344 320 1322L130 -130Z','#FFC8F4',' opacity=".14"'))
    rd=random.Random(4)
    for i in range(16):
        x=rd.uniform(40,780); y=rd.uniform(180,1060); r=rd.uniform(6,17); o+=P(lightstar(x,y,r,r*.3,4,'',0),'#FFF6C8',f' opacity="{rd.uniform(.5,.95):.2f}"')
    return o+P(ell(410,1330,230,26),INK,' opacity=".4"')
CW,CH=452,560
def cardface(c,w=CW,h=CH,disc=True):
    """front of a card: picture above, paper below"""
    x,y=-w/2,-h/2; d=card(x,y,w,h,34,3)
    o=P(card(x+8,y+16,w,h,34,3),INK,' opacity=".4"')+inkpath(d,6,2.8)
    g=P(d,mul(c,(.74,.56,.78)))+f'<path d="{d}" fill="{mix(c,"#FFFFFF",.14)}" transform="translate(0 -12)"/><path d="{d}" fill="none" stroke="{rim_of(c)}" stroke-width="10" transform="translate(0 4)"/>'
    inn=card(x+22,y+22,w-44,CH*.56,20,2); g+=P(inn,mul(c,(.66,.52,.74)))+clip(inn,rays_in(0,y+CH*.32,w,mix(c,'#FFFFFF',.22),16,4)+P(ell(0,y+CH*.32,128,124),mix(c,'#FFFFFF',.62)))
    return o+clip(d,g)+paper(x+22,y+CH*.585,w-44,h-CH*.635,18,4.4,PAPER,line=False,depth=7)+ribbon(0,y+CH*.535,w-50,62,'#FFE28A','#E5812B',5,34)
def cardback(w=CW,h=CH):
    """all packs are full of the same backs"""
    x,y=-w/2,-h/2; c='#7A3484'; d=card(x,y,w,h,34,3)
    g=P(d,mul(c,(.74,.56,.78)))+f'<path d="{d}" fill="{c}" transform="translate(0 -12)"/><path d="{d}" fill="none" stroke="{rim_of(c)}" stroke-width="10" transform="translate(0 4)"/>'
    inn=card(x+30,y+30,w-60,h-74,18,2); g+=P(inn,'#5A2666')+f'<path d="{inn}" fill="none" stroke="#FFC531" stroke-width="5"/>'
    return P(card(x+8,y+16,w,h,34,3),INK,' opacity=".4"')+inkpath(d,6,2.8)+clip(d,g)
def medal():
    """fork and spoon"""
    o=rays_in(0,0,150,'#70347E',20,2)+cel(ell(0,0,100),'#FFC531',sh=10,rm=5,ink=6)+P(ell(0,0,80),'#D9772B')
    fork=cel(smooth([(-5,78,'c'),(-6,10),(-16,-6),(-17,-46,'c'),(-10,-46,'c'),(-9,-14),(-4,-14),(-4,-48,'c'),(4,-48,'c'),(4,-14),(9,-14),(10,-46,'c'),(17,-46,'c'),(16,-6),(6,10),(5,78,'c')]),'#E9EEF8',sh=4,rm=2,ink=4.6)
    spoon=cel(smooth([(-5,78,'c'),(-6,8),(-18,-10),(-18,-36),(0,-52),(18,-36),(18,-10),(6,8),(5,78,'c')]),'#E9EEF8',sh=5,rm=2,ink=4.6)
    return o+put(spoon,8,-8,1,38)+put(fork,-8,-8,1,-38)
def glow(w=CW,h=CH):
    """light round a card that is about to turn"""
    return ''.join(P(card(-w/2-s,-h/2-s,w+2*s,h+2*s,34+s,3),'#FFF3A8',f' opacity="{op}"') for s,op in ((46,.16),(32,.26),(18,.45)))
def flash(): return P(lightstar(0,0,92,62,12,'',4),'#FFF6B0')
def stage(w=592,h=330):
    """where the pack is looked at before it is bought"""
    d=card(0,0,w,h,22,2)
    o=inkpath(d,4.8,2)+clip(d,P(d,'#B84080')+rays_in(w/2,h*.62,640,'#CE5C96',16,4)+P(ell(w/2,h*.56,188,150),'#FFD9A0',' opacity=".40"')+boards(-20,h-62,w+40,100,2,35,OAK,ink=4.6,r=4,edge=0))
    return o+P(ell(w/2+4,h-44,150,17),INK,' opacity=".32"')
def ask(s=1):
    """who knows"""
    d='M-17 -20Q-16 -38 2 -38Q20 -37 20 -21Q20 -8 7 -1Q1 3 1 13'
    return put(f'<path d="{d}" fill="none" stroke="{INK}" stroke-width="24" stroke-linecap="round" stroke-linejoin="round" transform="translate(-.8 2)"/>'+P(ell(.2,36,13.5),INK)+f'<path d="{d}" fill="none" stroke="#FFFFFF" stroke-width="12" stroke-linecap="round" stroke-linejoin="round"/>'+P(ell(1,33,7.5),'#FFFFFF'),0,0,s)

# ---------- films and empty purses
def television(w=560,h=330):
    """the film runs, the reward is on the screen"""
    o=''.join(f'<path d="M{w/2+a} 8L{w/2+b} -72" stroke="{INK}" stroke-width="19" stroke-linecap="round"/><path d="M{w/2+a} 8L{w/2+b} -72" stroke="#DCE8F2" stroke-width="9" stroke-linecap="round"/>' for a,b in ((-18,-78),(18,86)))
    o+=P(card(6,14,w,h,44,5),INK,' opacity=".34"')+cel(card(0,0,w,h,44,5),'#E2574C',sh=14,rm=6,ink=5.6)+P(card(30,26,w-150,h-62,34,5),INK)
    s=card(40,36,w-170,h-82,28,4); o+=clip(s,P(s,'#7ED0F0')+rays_in(40+(w-170)/2,36+(h-82)/2,500,'#A4E0F6',16,4)+P(ell(40+(w-170)/2,36+(h-82)*.5,120,104),'#FFFFFF',' opacity=".45"')+P(f'M40 36h110L70 {h-46}H40Z','#FFFFFF',' opacity=".22"'))
    for i,y in enumerate((78,150)): o+=put(cel(ell(0,0,29),'#FFD23F',sh=7,rm=3.4,ink=5)+P(f'M-4 -22h8V2h-8z','#7A3A33'),w-62,y,1,(30,-60)[i])
    return o+''.join(P(rrect(w-92,y,60,9,4.5),'#9A2F3A') for y in (206,226,246,266))
def shelf(w=560,h=300):
    """the larder, when it matters"""
    d=card(0,0,w,h,22,2); g=P(d,'#5E4A86')
    for x in range(0,w,70): g+=P(f'M{x} -4h3v{h}h-3z','#4E3C74')
    # a web in the corner, and who lives there
    web=''.join(f'<path d="M{w} 0L{w-150*math.cos(math.radians(a)):.0f} {150*math.sin(math.radians(a)):.0f}" stroke="#A89AD0" stroke-width="2.600"/>' for a in (8,30,52,76))
    for r in (48,84,122): web+=f'<path d="M{w-r} {r*.14:.0f}'+''.join(f'Q{w-r*.78*math.cos(math.radians(a-11)):.0f} {r*.78*math.sin(math.radians(a-11)):.0f} {w-r*math.cos(math.radians(a)):.0f} {r*math.sin(math.radians(a)):.0f}' for a in (30,52,76))+'" fill="none" stroke="#A89AD0" stroke-width="2.600"/>'
    g+=web+P(ell(w/2,h*.46,190,128),'#8A74B8',' opacity=".6"')+boards(-20,h-54,w+40,90,1,44,OAK,ink=4.6,r=4,edge=0)
    o=inkpath(d,4.8,2)+clip(d,g)+P(ell(w/2+4,h-44,118,13),INK,' opacity=".34"')
    spider=f'<path d="M0 -60V0" stroke="#D9CFF2" stroke-width="2.600"/>'+''.join(f'<path d="M{m*8} 8Q{m*24} {y-8} {m*26} {y+10}" fill="none" stroke="{INK}" stroke-width="4.400" stroke-linecap="round"/>' for m in (1,-1) for y in (0,9,18))+cel(ell(0,12,14,13),'#6B5B8E',sh=4,rm=2,ink=4)+''.join(P(ell(x,11,4.6,5.4),'#fff')+P(ell(x+.6,12.5,2,2.6),INK) for x in (-5.5,5.5))
    # crumbs
    for x,y,r in ((-170,0,7),(-148,6,4),(-190,8,4.5),(170,2,6),(194,8,4),(148,8,3.6)): o+=cel(ell(w/2+x,h-42+y,r,r*.7),'#E0A070',sh=2,rm=0,ink=3)
    return o+put(spider,w-92,104)
def medallion(): return cel(ell(0,0,55),'#5F9C00',sh=7,rm=3.4,ink=5)+P(ell(0,0,45),mix('#5F9C00','#FFFFFF',.5))

def build():
    add('offer-ground',ground(),(0,0,W,H)); add('offer-ground-night',night(),(0,0,W,H)); add('offer-counter',counter(),(0,0,W,H))
    add('merchant-sells',merchant(),(-150,-256,330,290)); add('merchant-feast',merchant(True),(-150,-256,330,290))
    add('sign',sign(),(0,0,300,48)); add('sign-feast',sign_feast(),(0,0,300,48))
    add('star',star(),(-45,-45,90,90)); add('tag',tag(),(0,0,170,50))
    for n,g in (('starter',starter()),('runes',runes()),('feast',feast()),('banquet',banquet()),('rift',riftdish())): add('offer-'+n,g,(-150,-170,300,180))
    for k in range(3): add(f'offer-fire-{k+1}',flames(k),(-130,-150,260,150))
    add('offer-pajamas',washline(),(-230,-190,460,180)); add('pajamas-1',pajamas('#35A6E8',lines('#DDF3FF'),'#FFF1D0'),(-56,-12,112,144)); add('pajamas-2',pajamas('#F2769A',dots('#FFE9F0'),'#FFF1D0'),(-56,-12,112,144))
    add('clock',clock(),(-24,-24,48,48)); add('note',note(),(0,0,200,40),(18,14,18,14)); add('stamp',stamp(),(0,0,132,38),(16,12,16,16))
    add('opening',kitchen(),(0,-121,820,1700))
    for i,c in enumerate(RAR): add(f'card-{i}',cardface(c),(-CW/2,-CH/2,CW,CH),(70,390,70,70))
    add('card-small',cardface('#2FA8B8'),(-CW/2,-CH/2,CW,CH)); add('card-trinket',cardface('#D65A86'),(-CW/2,-CH/2,CW,CH),(70,390,70,70))
    add('card-back',cardback(),(-CW/2,-CH/2,CW,CH),(70,70,70,90)); add('medal',medal(),(-100,-100,200,200))
    add('glow',glow(),(-CW/2,-CH/2,CW,CH),(90,90,90,90)); add('flash',flash(),(-92,-92,184,184))
    add('pack-stage',stage(),(0,0,592,330)); add('ask',ask(),(-30,-46,60,92))
    add('television',television(),(0,0,560,330)); add('larder',shelf(),(0,0,560,300)); add('medallion',medallion(),(-55,-55,110,110))
    x=y=row=0; out=''
    for name,(bx,by,bw,bh),g in PIECES:
        if x and x+bw>2000: x=0; y+=row+120; row=0
        out+=f'\n<g transform="translate({f(x-bx+60)} {f(y-by+60)})">{g}</g>'; x+=bw+90; row=max(row,bh)
    return svg(2160,int(y+row+140),out)
if __name__=='__main__':
    PRE[0]='sp'
    s=build(); open(OUT,'w').write(s+'\n'); print(len(PIECES),'pieces,',len(s)//1000,'KB')
