using Engine;

namespace ZarnGame.Battle;

/// <summary>How many steps it takes to aim a card: one of three ways, with what it means.</summary>
[NeedsRect]
public class SimplifiedCardArea : Component
{
    private static readonly EBattelControlSimplifiedMode[] allowList =
        [EBattelControlSimplifiedMode.Normal, EBattelControlSimplifiedMode.LittleSimplified, EBattelControlSimplifiedMode.TotalSimplified];

    [Part] public Text txtDesc = null!;

    /// <summary>One for each way.</summary>
    [Part] public List<ButtonAnimationComponent> buttons = [];
    [NotCopied] private EBattelControlSimplifiedMode currentMode;

    public EBattelControlSimplifiedMode OnClick_SingleButton(int index)
    {
        if (index < allowList.Length) SetData(allowList[index]);
        return currentMode;
    }

    public void SetData(EBattelControlSimplifiedMode mode)
    {
        currentMode = mode;
        txtDesc.Content = Localizer.GetLocalization("BattleControllModeDesc", $"{mode}");
        foreach (var (way, button) in allowList.Zip(buttons))
            button.Object.Find("Plate")!.GetComponent<PieceImage>()!.Piece = $"button color={(way == mode ? "green" : "night")}";
    }

    public EBattelControlSimplifiedMode GetData() => currentMode;

    /// <summary>The next way, or the one before; after the last comes the first.</summary>
    public void ToNextOrPrev(bool isNext)
    {
        var place = Array.IndexOf(allowList, currentMode);
        SetData(place < 0 ? allowList[0] : allowList[(place + (isNext ? 1 : allowList.Length - 1)) % allowList.Length]);
    }
}
