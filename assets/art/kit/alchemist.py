"""Draws ../screens/alchemist.svg: the alchemist at his pot, cut into parts. His feet are never seen; 0,0 lies in the middle of the pot's rim."""
import os
import alchemist_parts
from itemparts import *
OUT=os.path.join(os.path.dirname(os.path.abspath(__file__)),'..','screens','alchemist.svg')
CX,CY=410,926
def at(part,x,y,s,r=0): return put(part,x-CX,y-CY,s,r)
def spoon():
    """its end lies below the brew"""
    (x0,y0),(x1,y1)=(604-CX,622-CY),(438-CX,960-CY); L=math.hypot(x1-x0,y1-y0); r=math.degrees(math.atan2(y1-y0,x1-x0)); w=17
    handle=cel(smooth([(-14,0),(-6,-w),(20,-w*.8),(L,-w*.72,'c'),(L,w*.72,'c'),(20,w*.8),(-6,w)]),'#C98A4E',sh=8,rm=3.2,ink=5.4)+P(ell(2,0,5),INK)+leaf((40,2),(L-30,-2),2,2,'#8E5A36')
    o=clip('M-400 -500H400V8H-400Z',f'<g transform="translate({x0} {y0}) rotate({r:.1f})">{handle}</g>')
    return o+P(ell(448-CX,936-CY,44,10),'#F6DCFF')+P(ell(448-CX,934-CY,24,5.4),'#B05CFF')
def stir():
    o=spoon()+at(alchemist_parts.arm(),312,772,1.16,-62)+at(alchemist_parts.arm(),512,752,1.02,-12)
    return o+at(alchemist_parts.glove(),452,846,1.10,-76)+at(alchemist_parts.glove(),556,738,1.10,24)
def part(name,order,pivot,parent,at_,body):
    x,y=pivot; return f'<g id="{name}" data-parent="{parent}" data-at="{at_[0]} {at_[1]}" data-rest="0" data-order="{order}"><g transform="translate({-x} {-y})">{body}</g></g>\n'
def build():
    INKS[0]=.80
    o=part('torso',2,(0,-40),'root',(0,-40),at(alchemist_parts.torso(),404,872,1.34))
    o+=part('steam',1,(60,-440),'head',(66,-220),at(alchemist_parts.steam(0,0),496,338,1.2)+at(alchemist_parts.steam(0,0,c='#FFFFFF'),548,240,.85))
    o+=part('head',3,(-6,-220),'torso',(-6,-180),at(alchemist_parts.head(),398,724,1.28,-4))
    o+=part('stir',4,(40,-60),'root',(40,-60),stir())
    INKS[0]=1
    return svg(820,1000,o,vb='-410 -760 820 1000')
if __name__=='__main__':
    PRE[0]='al'
    open(OUT,'w').write(build()+'\n')
