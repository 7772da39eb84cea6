using Engine.Widgets;

namespace Render;

/// <summary>One pale streak across the battle that wanders up and down and flickers.</summary>
public sealed class EffectLine(float maxSpeed) : ColorBox(Engine.Drawing.Color.White)
{
    private const float REACH = 1.5f;
    private const float SHOWN = 0.1f;

    public float destination;
    public float maxSpeed = maxSpeed;
    public float speed;
    public float disappearTimer;
    public bool isDisappeared;

    public void Initialize()
    {
        destination = Between(-REACH, REACH);
        Position = new Vector3(0f, Between(-REACH, REACH), 0f);
        Size = Vector2.One;
        Scale = new Vector3(2f, Between(0.005f, 0.04f), 1f);
        speed = Between(0.25f * maxSpeed, maxSpeed);
        disappearTimer = Between(0f, 0.5f);
        isDisappeared = Between(0f, 1f) < 0.5f;
        ShowOrHide();
    }

    public void Advance(float dt)
    {
        float y = TweenTo(Position.Y, destination, speed * dt);
        Position = new Vector3(0f, y, 0f);
        if (y == destination)
        {
            destination = Between(-REACH, REACH);
            speed = Between(0.25f * maxSpeed, maxSpeed);
        }

        disappearTimer -= dt;
        if (disappearTimer < 0f)
        {
            disappearTimer = Between(0.1f, 0.2f);
            isDisappeared = !isDisappeared;
            ShowOrHide();
        }
    }

    public static float TweenTo(float current, float destination, float amount)
    {
        if (MathF.Abs(destination - current) < amount)
            return destination;
        return destination > current ? current + amount : current - amount;
    }

    private void ShowOrHide() => Color = Color.WithAlpha(isDisappeared ? 0f : SHOWN);

    private static float Between(float min, float max) => min + (max - min) * Random.Shared.NextSingle();
}
