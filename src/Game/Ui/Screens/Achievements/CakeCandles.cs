using Engine.Scene;
using Engine.Widgets;

namespace Ui;

/// <summary>The candles on the birthday quest. Whoever collects it blows them out, one by one.</summary>
public class CakeCandles : VhoBehaviour
{
    private const float APART = 0.1f;
    private const float SWAY = 6f, SWAYS = 3.1f;

    private static readonly float[] places = [192f, 224f, 590f, 622f, 654f];

    private readonly Image[] flames = new Image[places.Length];
    private double time;
    private double blown = double.NegativeInfinity;

    public CakeCandles()
    {
        Node.Anchor = Anchor.Fill;
        for (int i = 0; i < places.Length; i++)
        {
            Node.Add(
                Placing.Decor("screens/house#candle-" + i % 3).FromTop(places[i], -14f),
                flames[i] = Placing.Decor("screens/house#flame").FromTop(places[i], -52f));
        }
    }

    /// <summary>Until the last flame is out, and a moment longer.</summary>
    public bool IsBlowing => time - blown < APART * (flames.Length + 4);

    public override void Register() => AddToUpdates();

    public void BlowOut() => blown = time;

    public override void VhoUpdate(float dt)
    {
        time += dt;
        for (int i = 0; i < flames.Length; i++)
        {
            flames[i].Rotation = SWAY * (float)Math.Sin(SWAYS * time + 1.7f * i);
            flames[i].Active = !IsBlowing || time - blown < APART * i;
        }
    }
}
