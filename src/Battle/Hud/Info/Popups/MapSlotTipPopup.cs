using Engine;

namespace ZarnGame.Battle;

/// <summary>Introduces a slot of the board when it is met for the first time.</summary>
public class MapSlotTipPopup : UIPopupBase
{
    [Part] public Image slotImage = null!;
    [Part] public Text titleText = null!;
    private Action? onShowOverCallback;

    public override bool AutoHideByBlackBackground => false;

    /// <param name="callBack">Called when all of it is seen, or when it closes before that.</param>
    public void SetData(string spriteName, string title, Action? callBack)
    {
        onShowOverCallback = callBack;
        titleText.Content = title;
        if (StaticDataGetter.FindAsset<Sprite>("Sprite/Slot/", spriteName) is { } sprite) slotImage.Sprite = sprite;
    }

    public override void OnShowOver()
    {
        base.OnShowOver();
        RunCallback();
    }

    protected override void ForgetCaller() => RunCallback();

    private void RunCallback()
    {
        var call = onShowOverCallback;
        onShowOverCallback = null;
        call?.Invoke();
    }
}
