"""Draws ../screens/items.svg: pieces of the screens for skills, gear, runes and artifacts."""
import os
from skilltree import *
from gear import stage, fork, knife, plate
from artifacts import *
from charm_draft import *
OUT=os.path.join(os.path.dirname(os.path.abspath(__file__)),'..','screens','items.svg')
PIECES=[]
def add(name,body,box,slice=None):
    PIECES.append((name,box,f'<g id="{name}" data-box="{" ".join(f(v) for v in box)}"'+(f' data-slice="{" ".join(map(str,slice))}"' if slice else '')+f'>{body}</g>'))

# ---------- skills: a chopping board with a groove to each node; honey runs in when the node is learned
BRANCH=[(0,0)]+B1
def curve(a,b):
    mx,my=(a[0]+b[0])/2,(a[1]+b[1])/2; L=math.hypot(mx,my) or 1
    return f'M{f(a[0])} {f(a[1])}Q{f(mx+mx/L*20)} {f(my+my/L*20)} {f(b[0])} {f(b[1])}'
def run(d,w,c,more=''): return f'<path d="{d}" fill="none" stroke="{c}" stroke-width="{w}" stroke-linecap="round"{more}/>'
def groove(d): return run(d,26,'#FFE3B0',' transform="translate(0 3)"')+run(d,25,'#8E4E34')+run(d,17,'#B5703F',' transform="translate(0 3)"')
def honey(d): return run(d,16,'#E58A1E')+run(d,11,'#FFC52A',' transform="translate(1 -2.500)"')+run(d,3,'#FFF3A0',' transform="translate(1 -5)" stroke-dasharray="26 14"')
def grooves():
    for side,m in (('left',1),('right',-1)):
        pts=[(m*x,m*y) for x,y in BRANCH]
        for i in range(5): yield f'honey-{side}-{i}',curve(pts[i],pts[i+1]),pts[i],pts[i+1]
def skill_board():
    o=board()+''.join(put(groove(d),CX,CY) for _,d,_,_ in grooves())
    return o+carrot(716,1022,22)+carrot(756,996,17,20)+carrot(748,1034,14,40)+tuft(690,1044,.5,'#7DBB54')
def rail(dk='#256F80',md='#2B8292',lt='#3A9DAE'):
    """what hangs on the kitchen wall below the board, in the wall's own hue"""
    o=P(rrect(60,22,700,12,6),dk)+P(rrect(60,22,700,4,2),lt)
    for x in (96,724): o+=P(rrect(x-7,8,14,30,5),dk)
    for x,k in ((170,'pan'),(270,'ladle'),(350,'whisk'),(452,'towel'),(556,'spoon'),(640,'pan')):
        o+=f'<path d="M{x} 30q9 8 0 15" fill="none" stroke="{dk}" stroke-width="4"/>'; y=42
        if k=='pan': o+=pan(x,y,36,dk,md)
        if k=='ladle': o+=P(rrect(x-4,y,8,70,4),dk)+P(smooth([(x-24,y+66),(x+24,y+66),(x+17,y+92),(x,y+98),(x-17,y+92)]),dk)
        if k=='spoon': o+=P(rrect(x-4,y,8,66,4),dk)+P(ell(x,y+84,17,25),dk)+P(ell(x,y+84,10,17),md)
        if k=='whisk': o+=P(rrect(x-5,y,10,44,5),dk)+''.join(f'<path d="M{x} {y+40}Q{x-w} {y+66} {x-w*.8:.0f} {y+92}Q{x} {y+118} {x+w*.8:.0f} {y+92}Q{x+w} {y+66} {x} {y+40}" fill="none" stroke="{dk}" stroke-width="4.500"/>' for w in (24,9))
        if k=='towel': o+=P(smooth([(x-38,y-14,'c'),(x+38,y-14,'c'),(x+42,y+60),(x+37,y+112,'c'),(x+12,y+106),(x-12,y+114),(x-40,y+107,'c'),(x-42,y+50)]),md)+''.join(P(f'M{x-40} {y+yy}H{x+40}V{y+yy+7}H{x-40}Z',lt,' opacity=".7"') for yy in (76,90))
    return o
def ultimate(c): return ultibadge(c)+put(sk_badge(c,''),0,0,1.44)
def shine(c): return P(lightstar(0,0,92,66,14,'',6),c,' opacity=".6"')+P(ell(0,0,68),c,' opacity=".9"')
def note(): return P(card(-62,-38,132,92,14,2),INK,' opacity=".22"')+paper(-66,-48,132,92,14,4.4,PAPER,line=False,depth=7)

# ---------- gear: the hero stands on the table, in the light of his evolution
def alcove(ev):
    o=P(card(4,8,434,372,22,2),INK,' opacity=".30"')+stage(0,0,434,372,ev,'')
    o+=clip(card(0,0,434,372,22,2),put(fork(),34,230,.72,-4)+put(knife(),410,230,.72,5))
    if ev==0: o+=put(P(ell(6,20,232,60),INK,' opacity=".30"')+cel(ell(0,0,222,58),'#D9A673',shade='#A9683A',sh=9,rm=2.4,ink=5.4)+f'<path d="{ell(0,-5,170,40)}" fill="none" stroke="#B5703F" stroke-width="4"/>'+leaf((-90,-8),(40,-14),3,3,'#B5703F')+leaf((-30,12),(110,8),3,3,'#B5703F'),217,314,.72)
    return o
def arrow_right(): return glyph('M-20 -8H2V-19L23 0L2 19V8H-20Z','#FFE15A',ink=4.6,sh=5,rm=2)
def better(): return P('M-9 -7L5 0L-9 7L-5 0Z','#5FA01E')
def finer(): return P(lightstar(0,0,70,50,14,'',5),'#FFE9A0',' opacity=".9"')

# ---------- runes: the ring sits on a coaster, with three smaller ones around it
def coaster(full):
    o=P(ell(3,10,60,58),INK,' opacity=".32"')
    if full: o=P(lightstar(0,0,86,66,12,'',6),'#FFFFFF',' opacity=".30"')+P(ell(0,0,67),'#FFE27A')+o
    return o+cel(ell(0,0,56),'#FFC531' if full else HONEY,sh=7,rm=3,ink=5)+cel(ell(0,0,44),'#8E5A48' if full else '#7E4A3E',shade='#6B4038',sh=-5,rm=0,ink=3)
def thread(full):
    """upright; it is stretched to its length"""
    if full: return P('M2 0H37V100H2Z','#FFFFFF',' opacity=".30"')+P('M9 0H30V100H9Z',INK)+P('M12.500 0H26.500V100H12.500Z','#FFC531')+P('M15 0H19V100H15Z','#FFF6B8')
    return P('M0 0H17V100H0Z',INK)+P('M3.500 0H13.500V100H3.500Z','#B98A5E')+P('M5.500 0H8.500V100H5.500Z','#DDB57C')
def ring_ground(full):
    if full: return P(lightstar(0,0,196,150,18,'',4),'#FFFFFF',' opacity=".22"')+P(ell(0,0,152),'#FFFFFF',' opacity=".28"')
    return P(ell(0,0,140),INK,' opacity=".20"')

def frame(): d=card(0,0,788,372,22,2); return P(card(4,8,788,372,22,2),INK,' opacity=".30"')+inkpath(d,5.2,2.4)
def frame_edge(): return f'<path d="{card(0,0,788,372,22,2)}" fill="none" stroke="{INK}" stroke-width="6"/>'

# ---------- artifacts: the stone sits in an egg cup, which has a back and a front
def cup():
    b,fr=eggcup(); return P(ell(3,69,44,9),INK,' opacity=".35"')+b,fr
def shelf(): return P('M0 2H792V16H0Z','#4B2F8A')+P('M0 0H792V5H0Z','#A98BEA')
def beak(): return P('M-30 0Q-6 -18 0 -22Q6 -18 30 0Z',INK)+P('M-24 1.500Q-4 -12 0 -15.500Q4 -12 24 1.500V7H-24Z',PAPER)
def stone(lv,ink=1):
    """without its sign, which is a picture of its own"""
    INKS[0]=ink; s=astone(lv,'hero'); s=s[:s.rindex('<g transform=')]
    # the mythical one wears a crown below, so its face is higher up
    if lv==5: s=put(s,0,-14)+cel(smooth([(-40,14,'c'),(-27,24),(-20,12,'c'),(-9,25),(0,13,'c'),(9,25),(20,12,'c'),(27,24),(40,14,'c'),(37,38),(20,47),(-20,47),(-37,38)]),'#FFD23F',shade='#D9772A',sh=5,rm=2.4,ink=4.6)
    INKS[0]=1
    return s
def counter():
    """the alchemist's place above the list; all in one hue, so that the pot and the words stand out"""
    d=card(0,0,788,262,22,2); o=P('M-9 -9H800V280H-9Z','#4A2F96')
    for r in range(5):
        for c in range(9): o+=P(rrect(c*102-(51 if r%2 else 0)-10,r*52-14,96,46,7),'#553AA6' if (r*5+c*3)%4 else '#5E43B2')
    o+=P(ell(150,150,210,190),'#E58CFF',' opacity=".16"')+P(ell(150,160,150,130),'#F0A8FF',' opacity=".18"')+rays_in(150,150,900,'#FFD0FF',16,5,op=.06)
    for x,k in ((318,'pan'),(700,'ladle'),(752,'pan'),(20,'ladle')):
        o+=P(f'M{x-2} 0h4v26h-4z','#2E1C66')
        o+=pan(x,14,24,'#2E1C66','#3F2A86') if k=='pan' else P(rrect(x-4,16,8,50,4),'#2E1C66')+P(smooth([(x-18,60),(x+18,60),(x+13,78),(x,84),(x-13,78)]),'#2E1C66')
    o+=P('M-9 216H800V280H-9Z','#3B2268')+P('M-9 216H800V226H-9Z','#A98BEA')+P('M-9 226H800V234H-9Z','#2A1854')+P(ell(150,238,120,12),'#1E1248',' opacity=".6"')
    return P(card(4,8,788,262,22,2),INK,' opacity=".30"')+inkpath(d,5.2,2.4)+clip(d,o)
def stone_shadow(): return P(ell(0,0,34,9),INK,' opacity=".30"')

# ---------- the alchemist's kitchen at night: no ink, one hue
def pan(x,y,r,c,d): return P(rrect(x-6,y,12,44,6),c)+P(ell(x,y+36+r,r),c)+P(ell(x,y+36+r,r*.72),d)
def lab():
    o='<linearGradient id="lb" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#2B1A5C"/><stop offset=".62" stop-color="#5A3AA6"/><stop offset="1" stop-color="#7B55C8"/></linearGradient><rect x="-20" y="-140" width="860" height="1740" fill="url(#lb)"/>'
    for r in range(10):
        for c in range(9):
            x=c*102-(51 if r%2 else 0)-30; y=560+r*64
            o+=P(rrect(x+3,y+3,96,58,7),'#5F3FB0' if (r*5+c*3)%4 else '#6A49BC',' opacity=".75"')
    w=smooth([(52,470,'c'),(52,260),(82,190),(140,166),(198,190),(228,260),(228,470,'c')],k=.38)
    sky=P('M40 150H240V480H40Z','#35508E')+P(ell(158,278,46),'#FFE9A0')+P(ell(146,262,9,8),'#F0C95E')+P(ell(172,290,12,10),'#F0C95E')+P(ell(150,300,6),'#F0C95E')
    sky+=''.join(P(lightstar(x,y,5,1.8,4,'',0),'#DDEBFF') for x,y in ((88,230),(104,330),(190,390),(96,410),(200,232)))+P('M134 170H145V470H134ZM50 344H230V354H50Z','#1E1248')
    o+=P(w,'#1E1248')+clip(smooth([(66,458,'c'),(66,264),(92,202),(140,182),(188,202),(214,264),(214,458,'c')],k=.38),sky)
    o+=P('M66 458L214 458L470 1000L180 1000Z','#9CB4FF',' opacity=".07"')
    for y,js in ((300,((560,'#8FCF33',70,0),(640,'#FF8AC0',86,1),(716,'#6FD6E8',62,0))),(470,((584,'#FFC25A',60,0),(664,'#B98AF0',82,2),(752,'#F27A5A',64,0)))):
        o+=P(f'M520 {y}H840V{y+15}H520Z','#2A1854')+P(f'M520 {y}H840V{y+5}H520Z','#7B5AC8')
        for x,c,h,k in js:
            o+=P(rrect(x-27,y-h,54,h,10),mix(c,'#3B2480',.62))+P(rrect(x-22,y-h*.66,44,h*.62,7),mix(c,'#3B2480',.30))+P(rrect(x-24,y-h-11,48,14,4),'#2A1854')+P(rrect(x-20,y-h+8,7,h-24,3),'#FFFFFF',' opacity=".22"')
            if k==1: o+=P(ell(x-6,y-h*.36,10),'#FFF4D6',' opacity=".8"')+P(ell(x-3,y-h*.36,4),'#2A1854')
            if k==2: o+=P(smooth([(x-12,y-10),(x-14,y-34),(x,y-46),(x+13,y-34),(x+12,y-10)]),'#8FCF33',' opacity=".65"')
    o+=P('M-20 40H840V54H-20Z','#1E1248')+P('M-20 40H840V45H-20Z','#5A3AA6')
    dk='#1E1248'; md='#3A2480'
    for x,L,k in ((66,40,'pan'),(150,70,'herb'),(240,44,'ladle'),(320,30,'big'),(452,58,'garlic'),(540,36,'pan'),(640,64,'herb'),(730,40,'ladle')):
        o+=P(f'M{x-2} 50h4v{L+10}h-4z',dk); y=54+L
        if k in ('pan','big'): o+=pan(x,y,34 if k=='pan' else 44,dk,md)
        if k=='ladle': o+=P(rrect(x-4,y,8,62,4),dk)+P(smooth([(x-22,y+58),(x+22,y+58),(x+16,y+82),(x,y+88),(x-16,y+82)]),dk)
        if k=='herb': o+=''.join(f'<g transform="translate({x} {y}) rotate({a})">'+P(smooth([(-3,-14,'c'),(-4,16),(-12,40),(-7,66),(0,82,'c'),(7,66),(12,40),(4,16),(3,-14,'c')]),c)+'</g>' for a,c in ((-20,'#2F7A6C'),(21,'#2F7A6C'),(-7,'#3E9A80'),(8,'#48A88A')))+P(rrect(x-9,y+2,18,8,3),'#C9A05E')
        if k=='garlic': o+=''.join(P(smooth([(x+a-16,y+b+12),(x+a-12,y+b-4),(x+a,y+b-18,'c'),(x+a+12,y+b-4),(x+a+16,y+b+12),(x+a,y+b+20)]),c) for a,b,c in ((-12,14,'#8E7AC0'),(13,30,'#A08CD2'),(-10,52,'#8E7AC0'),(12,70,'#A08CD2')))
    o+=P(ell(410,840,430,420),'#E58CFF',' opacity=".14"')+P(ell(410,860,320,300),'#F0A8FF',' opacity=".18"')+rays_in(410,880,1500,'#FFD0FF',18,5,op=.07)
    o+=P('M-20 1196H840V1600H-20Z','#3B2268')+P('M-20 1196H840V1212H-20Z','#A98BEA')+P('M-20 1212H840V1224H-20Z','#2A1854')
    return clip('M0 -91H820V1549H0Z',o+P(ell(410,1238,300,26),'#2A1854',' opacity=".5"'))
def pot():
    """as in the list, only drawn finer, since it comes close"""
    INKS[0]=.62; p=cauldron(); INKS[0]=1; return p
def whirl(): return ''.join(f'<path d="M{-r} 0Q{f(-r*.6)} {f(-r*.16)} 0 {f(-r*.17)}T{f(r*.9)} -2" fill="none" stroke="{c}" stroke-width="7" stroke-linecap="round" opacity=".8"/>' for r,c in ((128,'#E9B8FF'),(86,'#F6DCFF'),(46,'#FFFFFF')))
def hand():
    """a glove that taps: the bar fills with every tap"""
    o=cel(smooth([(-24,40,'c'),(-40,14),(-40,2),(-30,0),(-18,10),(-18,-40),(-8,-50),(2,-40),(3,-10),(10,-14),(18,-8),(26,-12),(33,-4),(38,-4),(42,6),(38,28),(26,42,'c')]),CREAM,shade='#C9BCE6',sh=7,rm=0,ink=5)
    return o+leaf((3,-12),(4,8),0,2)+leaf((18,-8),(18,8),0,2)+leaf((32,-4),(31,10),0,2)+cel(rrect(-30,36,62,18,7),'#F2476A',sh=5,rm=2.4,ink=4.8)
def bar_frame(): return wood(0,0,680,92,2,23,OAK,30,12,5.4)
def ribbon_name(): return ribbon(0,-37,616,74,'#FFFFFF','#B9A8C8',5.4,44)
def surprise(): return cel(EGG,'#8E7AA8',sh=9,rm=3.4,ink=5.4)
def bubble(c): return cel(ell(0,0,20),c,sh=5.6,rm=3,ink=4.6)+P(ell(6,-7,5),'#fff')
def burst():
    return ''.join(P(lightstar(0,0,r,r*.66,16,'',4+k*11),'#FFFFFF',f' opacity="{.20+.1*k:.2f}"') for k,r in enumerate((190,150)))
def star4(): return sparkle(0,0,20,'#FFFDE8',4)

def build():
    add('skill-board',skill_board(),(20,410,780,672)); add('points-note',note(),(-66,-48,132,92)); add('wall-rail',rail(),(0,0,820,160))
    for name,d,a,b in grooves():
        x0,x1=sorted((a[0],b[0])); y0,y1=sorted((a[1],b[1])); add(name,honey(d),(x0,y0,max(1,x1-x0),max(1,y1-y0)))
    for k,c in ULTI.items(): add(f'ultimate-{k}',ultimate(c),(-110,-110,220,220))
    add('shine-active',shine('#FFF6B0'),(-70,-70,140,140)); add('shine-passive',shine('#D8FBE8'),(-70,-70,140,140))
    for i in range(7): add(f'alcove-{i}',alcove(i),(0,0,434,372))
    add('arrow-better',better(),(-9,-7,14,14)); add('arrow-finer',arrow_right(),(-22,-20,44,40)); add('glow-finer',finer(),(-70,-70,140,140))
    for n,full in (('',False),('-glow',True)):
        add('rune-slot'+n,coaster(full),(-56,-56,112,112)); add('rune-line'+n,thread(full),(0,0,39 if full else 17,100)); add('ring-ground'+n,ring_ground(full),(-140,-140,280,280))
    add('frame-stage',frame(),(0,0,788,372)); add('frame-stage-edge',frame_edge(),(0,0,788,372))
    INKS[0]=.62; b,fr=cup(); INKS[0]=1; add('cup-large-back',b,(-48,-10,96,80)); add('cup-large-front',fr,(-48,-10,96,80))
    b,fr=cup(); add('cup-back',b,(-48,-10,96,80)); add('cup-front',fr,(-48,-10,96,80)); add('cup-empty',P(ell(3,69,44,9),INK,' opacity=".35"')+''.join(eggcup(True)),(-48,-10,96,80))
    add('shelf',shelf(),(0,0,792,16)); add('beak',beak(),(-26,-15,52,24)); add('stone-chosen',P(lightstar(0,0,92,66,14,'',6),'#FFFFFF',' opacity=".38"')+P(ell(0,0,68),'#FFE98A'),(-70,-70,140,140))
    for i in range(6): add(f'stone-{i}',stone(i),(-42,-47,84,94)); add(f'stone-large-{i}',stone(i,.62),(-42,-47,84,94))
    add('stone-shadow',stone_shadow(),(-34,-9,68,18)); add('counter',counter(),(0,0,788,262))
    add('lab',lab(),(0,-91,820,1640)); add('pot',pot(),(-122,-80,244,222)); add('whirl',whirl(),(-128,-24,256,30))
    add('hand',hand(),(-40,-50,82,104)); add('bar-frame',bar_frame(),(0,0,680,92)); add('ribbon-name',ribbon_name(),(-308,-37,616,74)); add('surprise',surprise(),(-42,-47,84,94))
    for i,c in enumerate(('#D48CFF','#F6C4FF','#B05CFF')): add(f'bubble-{i}',bubble(c),(-20,-20,40,40))
    add('burst',burst(),(-190,-190,380,380)); add('spark',star4(),(-20,-20,40,40))
    add('wall-rail-violet',rail('#60429F','#6F4DB5','#8D6AD6'),(0,0,820,160))
    x=y=row=0; out=''
    for name,(bx,by,bw,bh),g in PIECES:
        if x and x+bw>1700: x=0; y+=row+90; row=0
        out+=f'\n<g transform="translate({f(x-bx+100)} {f(y-by+100)})">{g}</g>'; x+=bw+90; row=max(row,bh)
    return svg(1900,int(y+row+200),out)
if __name__=='__main__':
    PRE[0]='it'
    s=build(); open(OUT,'w').write(s+'\n'); print(len(PIECES),'pieces,',len(s)//1000,'KB')
