using Engine.Scene;
using Engine.Widgets;

namespace DevTools;

/// <summary>Puts trinkets together by hand, or shows what the game would roll.</summary>
public class TrinketDebug : Behaviour
{
    private const string NONE = "none";

    public readonly DropDown questDropdown, commonDropdown, secondaryDropdown, specialDropdown;
    public readonly Button createButton = new(), randomButton = new();
    public readonly TrinketUi trinketUi = new();

    private UiManager uiManager;

    public TrinketDebug()
    {
        Node.Size = new Vector2(788f, 620f);
        Node.Add(
            questDropdown = List("Quest", -80f),
            commonDropdown = List("Common effect", -180f),
            secondaryDropdown = List("Secondary effect", -280f),
            specialDropdown = List("Special effect", -380f),
            DevButtons.Face(Palette.Buy, createButton, new(-180f, -500f), new(330f, 100f), out Label create),
            DevButtons.Face(Palette.Info, randomButton, new(180f, -500f), new(330f, 100f), out Label random),
            trinketUi.Node);
        (create.Text, random.Text) = ("Create", "Random");
        trinketUi.Node.Anchor = Anchor.Top;
        (trinketUi.Node.At, trinketUi.Node.Scale) = (new Vector2(270f, -230f), new Vector3(1.6f));
    }

    public void Init(UiManager manager)
    {
        uiManager = manager;
        Fill(questDropdown, Trinket.allReqs.Select(req => req.GetDebugName()));
        Fill(commonDropdown, NamesOf(Trinket.commonEffects));
        Fill(secondaryDropdown, NamesOf(Trinket.secondaryEffects));
        Fill(specialDropdown, NamesOf(Trinket.specialEffects));
        trinketUi.Node.Active = false;
        createButton.Clicked = Create;
        randomButton.Clicked = ShowRandom;
    }

    private void Create()
    {
        TrinketUpgradeReq req = Trinket.GetReqWithDebugName(TextOf(questDropdown))!.GetCopy();
        TrinketEffect?[] effects = [.. new[] { commonDropdown, secondaryDropdown, specialDropdown }.Select(list => Trinket.GetEffectWithDebugName(TextOf(list))?.GetCopy())];
        uiManager.Debug_CreateNewTrinket(req, effects[0], effects[1], effects[2]);
        Show(new Trinket([.. effects.OfType<TrinketEffect>()], req));
    }

    /// <summary>Only looks: nobody gets it.</summary>
    private void ShowRandom()
    {
        var trinket = Trinket.GetRandom();
        Choose(questDropdown, [trinket.req.GetDebugName()]);
        string[] effects = [.. NamesOf(trinket.effects)];
        Choose(commonDropdown, effects);
        Choose(secondaryDropdown, effects);
        Choose(specialDropdown, effects);
        Show(trinket);
    }

    private void Show(Trinket trinket)
    {
        trinketUi.Node.Active = true;
        trinketUi.Init(trinket);
    }

    private static IEnumerable<string> NamesOf(List<TrinketEffect> effects) => effects.Select(effect => effect.GetDebugName());

    private static string TextOf(DropDown list) => list.Options[list.Value];

    private static void Choose(DropDown list, string[] names) => list.Value = Math.Max(0, list.Options.FindIndex(names.Contains));

    private void Fill(DropDown list, IEnumerable<string> names)
    {
        list.Options.Clear();
        if (list != questDropdown)
            list.Options.Add(NONE);
        list.Options.AddRange(names);
        list.Refresh();
    }

    private DropDown List(string caption, float y)
    {
        var list = new DropDown { Anchor = Anchor.Top, At = new(-30f, y), Size = new(330f, 62f) };
        list.Add(new Label(caption, TextStyles.Caption with { FontSize = 22f }) { Anchor = Anchor.Left, At = new(-100f, 4f), Size = new(170f, 40f), Align = Align.Right });
        return list;
    }
}
