using System.Numerics;
using Engine.Drawing;
using Engine.Scene;
using Engine.Widgets;
using SkiaSharp;

namespace Engine.Tests.Widgets;

public class TextTests
{
    private static readonly TextStyle style = new(30, FontWeight.Bold, Color.White);

    [Fact]
    public void TagsChangeLooksAndSizeButHiddenLettersKeepTheirPlace()
    {
        Vector2 plain = new Label("Wave 7 of 10", style).PreferredSize;

        Assert.Equal(plain, new Label("Wave <color=#00000000>7</color> of <color=#FF0000>1<color=#00ff00ff>0</color></color>", style).PreferredSize);
        Assert.Equal(plain * 2, new Label("<size=60>Wave 7 of 10</size>", style).PreferredSize);
        Assert.True(new Label("a <b or c> d", style).PreferredWidth > new Label("a  d", style).PreferredWidth * 2);
    }

    [Theory]
    [InlineData("212", "OOO", true)]
    [InlineData("+1.25", "Q5", true)]
    [InlineData("999", "K%", false)]
    [InlineData("6D769A3AF1B8", "C", false)]
    [InlineData("Wave 7/", "OF", false)]
    public void OnlyTheLettersOfALargeNumberAreSmaller(string before, string letters, bool isSmaller)
    {
        float apart = new Label(before, style).PreferredWidth + new Label(letters, style).PreferredWidth;
        float together = new Label(before + letters, style).PreferredWidth;
        Assert.InRange(together / apart, isSmaller ? 0.8f : 0.999f, isSmaller ? 0.96f : 1.001f);
    }

    [Fact]
    public void SentencesBreakBetweenWordsAndShrinkIntoTheirPlace()
    {
        const string TEXT = "Upgrade the ring three times, then fight on without any fear";
        var label = new Label(TEXT, style) { Wraps = true, Size = new(300, 80) };
        float line = new Label("X", style).PreferredHeight;

        Assert.Equal(line * 3, label.PreferredHeight, 0.01f);
        Assert.InRange(label.PreferredWidth, 200, 300);
        Assert.InRange(label.FittedFontSize, 20, 29);
        label.BestFit = true;
        (label.MinFontSize, label.MaxFontSize) = (8, 90);
        label.Size = new(900, 400);
        Assert.InRange(label.FittedFontSize, 60, 90);
    }

    [Theory]
    [InlineData("They love to talk about him")]
    [InlineData("They love to talk about him\nand his hat")]
    [InlineData("準備ができたら、メモを貼ります")]
    public void NoWordStandsAloneOnTheLastLine(string text)
    {
        var shape = new TextShape(FontWeight.Bold, 30, Width: TextLayout.Measure(text, new TextShape(FontWeight.Bold, 30)).X - 5, Wraps: true);

        var layout = TextLayout.Make(text, shape);

        Assert.Equal(TextLayout.Measure(text, shape).Y, layout.Size.Y);
        Assert.InRange(layout.Size.X, shape.Width * 0.4f, shape.Width * 0.75f);
    }

    /// <summary>The room ends where the line must not: what belongs together goes down together.</summary>
    [Theory]
    [InlineData("敌人全都睡着了10", "秒", "敌人全都睡着了")]
    [InlineData("它们全都挂在这", "儿", "它们全都挂在")]
    [InlineData("他想了想就按下“", "是”", "他想了想就按下")]
    [InlineData("他想了想就按下“是", "”", "他想了想就按下")]
    [InlineData("次の強化ボーナスが10%", "～20%", "次の強化ボーナスが")]
    [InlineData("Полная шкала", " — гром", "Полная")]
    [InlineData("It lies in /home/anna/sa", "ves", "It lies in /home/anna/")]
    public void MarksAndUnitsKeepToTheirWord(string room, string rest, string firstLine)
    {
        var shape = new TextShape(FontWeight.Bold, 30);

        float broken = TextLayout.Measure(room + rest, shape with { Width = TextLayout.Measure(room, shape).X, Wraps = true }).X;

        float first = TextLayout.Measure(firstLine, shape).X, second = TextLayout.Measure((room + rest)[firstLine.Length..].Trim(), shape).X;
        Assert.Equal(MathF.Max(first, second), broken, 0.01f);
    }

    [Fact]
    public void AScreenThatStandsStillAllocatesNothing()
    {
        var stage = new Stage();
        for (int i = 0; i < 20; i++)
            stage.Canvas.Add(new Label($"{i}.5K", TextStyles.Name) { At = new(0, i * 20) }, new Bar(Palette.TimeBar) { Size = new(200, 20), Value = 0.5f }, new Image(Drawn.Button(Palette.Buy)));
        using var surface = SKSurface.Create(new SKImageInfo(820, 1458));
        var label = (Label)stage.Canvas.Children[0];
        for (int i = 0; i < 5; i++)
        {
            stage.Step(1 / 60f);
            stage.Draw(surface.Canvas);
        }

        long least = long.MaxValue;
        // A collection in the middle of a run spoils its count.
        for (int run = 0; run < 5; run++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            for (int i = 0; i < 10; i++)
            {
                (label.Text, label.Color, label.At, label.Active) = ("0.5K", Color.White, Vector2.Zero, true);
                stage.Step(1 / 60f);
                stage.Draw(surface.Canvas);
            }

            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }

        Assert.Equal(0, least);
    }

    [Fact]
    public void ColumnsFollowTheirContent()
    {
        var stage = new Stage();
        var text = new Label("one line", style) { Wraps = true, Size = new(200, 0), FitHeight = Fit.Preferred };
        var hidden = new Node { Size = new(10, 500), Active = false };
        var last = new Node { Size = new(100, 50) };
        var column = new Node { Size = new(300, 0), Layout = new Column { Spacing = 10, Padding = new(0, 5, 0, 5) }, FitHeight = Fit.Preferred, Children = { text, hidden, last } };
        stage.Canvas.Add(column);
        stage.ArrangeLayouts();
        (float height, float y) = (column.Height, last.Y);

        text.Text = "many words that need more than one line to stand in";
        stage.ArrangeLayouts();
        float grown = text.Height;
        hidden.Active = true;
        stage.ArrangeLayouts();

        float line = new Label("X", style).PreferredHeight;
        Assert.Equal(line + 10 + 50 + 10, height, 0.01f);
        Assert.Equal(-5 - line - 10 - 25, y, 0.01f);
        Assert.True(grown > line * 2);
        Assert.Equal(height - line + grown + 510, column.Height, 0.01f);
    }
}
