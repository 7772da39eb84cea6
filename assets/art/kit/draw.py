"""Draws all files of ../places again: python3 draw.py"""
import importlib, os
from place_kit import *
import kit, bars, icon, logo, title
PLACES=['village','woods','dead_land','lava','desert','cellar','rift']
OUT=os.path.join(os.path.dirname(os.path.abspath(__file__)),'..','places')
def write(name,s): open(os.path.join(OUT,name),'w').write(s); print(f'{name:22}{len(s)/1000:6.1f} KB')
def main():
    for n in PLACES:
        m=importlib.import_module(n); pl=m.build(); s=pl.svg()
        write(pl.name+'.svg',s.replace('<g id="',f'<g data-shadow="{m.SHADOW[1:]}" id="',1))     # what shadows on this ground look like
    write('title.svg',title.build().svg())
    kit.PRE[0]='w'; kit._n[0]=0; write('logo.svg',compact(svg(1112,394,f'<g id="logo">{logo.logo()}</g>',vb='-52 -254 1112 394')))
    write('icon.svg',icon.build()); write('bars.svg',bars.build()); write('bars-neighbour.svg',bars.build_neighbour()); write('bars-post.svg',bars.build_post())
if __name__=='__main__': main()
