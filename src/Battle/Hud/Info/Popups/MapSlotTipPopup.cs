using Engine;

namespace ZarnGame.Battle;

/// <summary>Introduces a slot of the board when it is met for the first time.</summary>
public class MapSlotTipPopup : UIPopupBase
{
    [Part] public Image slotImage = null!;
    [Part] public Text titleText = null!;

    public override bool AutoHideByBlackBackground => false;

    public void SetData(string spriteName, string title)
    {
        titleText.Content = title;
        if (StaticDataGetter.FindAsset<Sprite>("Sprite/Slot/", spriteName) is { } sprite) slotImage.Sprite = sprite;
    }
}
