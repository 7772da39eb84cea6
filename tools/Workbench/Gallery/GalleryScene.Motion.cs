using Engine.Drawing;
using Engine.Motion;
using Engine.Particles;
using Engine.Scene;
using Engine.Widgets;
using SkiaSharp;

namespace Workbench.Gallery;

internal sealed partial class GalleryScene
{
    // Every easing as a line, with a dot that runs along it.
    private static Node Easings()
    {
        var page = new Node();
        Ease[] eases = Enum.GetValues<Ease>();
        for (int i = 0; i < eases.Length; i++)
        {
            Plot plot = Put(new Plot(eases[i]), 78 + i % 6 * 126, 100 + i / 6 * 126);
            page.Add(plot);
            Tweens.To(() => plot.Progress, v => plot.Progress = v, 1f, 1.6f).Delay(0.2f).Loop().For(plot);
        }
        return page;
    }

    private static Node Movements()
    {
        var page = new Node();
        Node Coin(string caption, float x)
        {
            Image coin = Put(new Image(ICONS + "currencySprites-0") { Size = new(80, 80) }, x, 140);
            page.Add(coin, Text(caption, TextStyles.Caption, x, 250, 0, Align.Center));
            return coin;
        }
        (Node scale, Node turn, Node shake, Node jump, Node chain) = (Coin("PUNCH SCALE", 90), Coin("PUNCH ROTATION", 240), Coin("SHAKE", 390), Coin("JUMP", 540), Coin("SEQUENCE", 690));
        scale.PunchScale(new(0.35f), 1f, 8).Loop();
        turn.PunchRotation(30, 1f, 8).Loop();
        shake.ShakePosition(10, 1f, 20).Loop();
        jump.JumpTo(jump.At, 70, 1, 0.8f).Loop();
        new Sequence()
            .Append(chain.MoveYTo(-90, 0.3f).Ease(Ease.OutCubic))
            .Join(chain.TurnTo(180, 0.3f))
            .Wait(0.2f)
            .Append(chain.MoveYTo(-140, 0.5f).Ease(Ease.OutBounce))
            .Join(chain.TurnTo(360, 0.5f).Ease(Ease.OutBack))
            .Loop().For(chain).Play();
        return page;
    }

    private static Node Particles()
    {
        var page = new Node();
        (string Caption, ParticleSystem System)[] kinds =
        [
            ("SPARKLES", new ParticleSystem(Drawn.Spark(Palette.LevelUp)) { Size = new(100, 100), Rate = 22, Speed = (0, 10), Lifetime = (0.5f, 1.1f), ParticleSize = (0.3f, 1f), SizeOverLife = new((0, 0), (0.4f, 1), (1, 0)), Spin = (-90, 90) }),
            ("COINS", new ParticleSystem(ICONS + "currencySprites-0") { Bursts = [new(0, 8, 12, 0, 1.4f)], Direction = (60, 120), Speed = (220, 330), Gravity = new(0, -620), ParticleSize = 0.3f, Spin = (-260, 260), Lifetime = (0.9f, 1.2f) }),
            ("STEAM", new ParticleSystem(Drawn.Puff(Color.FromHex("D9C8F0"))) { Size = new(40, 4), Rate = 9, Direction = (75, 105), Speed = (50, 90), Lifetime = 1.8f, ParticleSize = (0.5f, 0.9f), SizeOverLife = new((0, 0.3f), (1, 1.3f)), AlphaOverLife = new((0, 0), (0.2f, 0.7f), (1, 0)) }),
            ("CONFETTI", new ParticleSystem(Drawn.Puff(Color.White)) { Size = new(130, 4), Rate = 36, Direction = 270, Speed = (30, 80), Gravity = new(0, -40), Lifetime = 1.8f, ParticleSize = (0.1f, 0.25f), Palette = Palette.Rarity }),
        ];
        for (int i = 0; i < kinds.Length; i++)
            page.Add(Put(kinds[i].System, 110 + i * 190, i == 3 ? 70 : i == 0 ? 160 : 220), Text(kinds[i].Caption, TextStyles.Caption, 110 + i * 190, 290, 0, Align.Center));
        return page;
    }

    private static Node Figures()
    {
        var page = new Node();
        Engine.Rigs.RigData data = Engine.Rigs.Rigs.Get("Horatio");
        for (int i = 0; i < data.AllAnimations.Count; i++)
        {
            (int x, int y) = (130 + i % 4 * 176, 276 + i / 4 * 260);
            Figure figure = Put(new Figure(data) { Scale = new(0.8f) }, x, y);
            figure.Rig!.SetSkin(1 + i % (data.AllSkins.Count - 1));
            figure.Play(data.AllAnimations[i].Name, loop: true);
            page.Add(figure, Text(data.AllAnimations[i].Name, TextStyles.Caption, x, y + 24, 0, Align.Center));
        }
        return page;
    }

    private sealed class Plot : Image
    {
        private readonly Ease ease;
        private readonly SKPath line;
        private readonly SKPaint paint = new() { IsAntialias = true, StrokeWidth = 4, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };

        public Plot(Ease ease) : base(Drawn.Hollow(Color.FromHex("F3DDB0")))
        {
            this.ease = ease;
            Size = new(112, 112);
            Add(new Label(ease.ToString(), TextStyles.Caption) { Anchor = Anchor.Bottom, At = new(0, 14), Size = new(104, 0) });
            using var builder = new SKPathBuilder();
            for (int i = 0; i <= 48; i++)
            {
                SKPoint point = PointAt(i / 48f);
                if (i == 0)
                    builder.MoveTo(point);
                else
                    builder.LineTo(point);
            }
            line = builder.Detach();
        }

        public float Progress { get; set; }

        protected override void Draw(SKCanvas canvas, float alpha)
        {
            base.Draw(canvas, alpha);
            paint.Color = Palette.Caption.ToSkia();
            paint.Style = SKPaintStyle.Stroke;
            canvas.DrawPath(line, paint);
            paint.Color = Palette.Close.ToSkia();
            paint.Style = SKPaintStyle.Fill;
            canvas.DrawCircle(PointAt(Progress), 7, paint);
        }

        private SKPoint PointAt(float t) => new(-40 + 80 * t, 22 - 52 * Easing.At(ease, t));
    }
}
