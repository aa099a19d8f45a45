using Engine;

namespace ZarnGame.Client;

/// <summary>A row with a wonder's picture, its name and what each of its levels does.</summary>
[NeedsRect]
public class SingleWonderInfoPanel : Component
{
    [Part] public Image leftImage = null!;
    [Part] public Text titleText = null!;
    [Part] public Text valueText = null!;

    public RectTransform SelfRectTransfrom => Object.Rect;

    /// <param name="power">The player's wonder power level.</param>
    public void SetInfo(WonderExcelEntity wonder, int power)
    {
        titleText.Content = wonder.wonderName;
        if (StaticDataGetter.FindAsset<Sprite>("Sprite/Wonder/", wonder.iconName) is { } icon) leftImage.Sprite = icon;
        else Log.Error("LoadAttrIconSprite Error!");
        valueText.Content = wonder.GetInfoDescWithPower(power);
        Object.Active = true;
    }
}
