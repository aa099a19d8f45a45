/*
 * Shows one buff and counts its minutes down in each frame, writing to the screen when the number
 * changes. SetData has to come first, as it supplies the buff and the place, and the place decides
 * how the icon behaves. Before a battle an icon without a running buff turns into a shortcut to
 * the backpack; elsewhere it hides.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>An account buff with its minutes left. Holding it lists all of the player's buffs.</summary>
[NeedsRect]
public class PlayerBuffIcon : Component, IPressHandler, IClickHandler
{
    private const int MostMinutes = 999;

    [Part] public Text remainTimeTxt = null!;
    [Part] public Image iconSprite = null!;
    [Part] public SceneObject GoToBackPackButton = null!;
    [Part] public Image countDownImg = null!;

    [NotCopied] public bool buffIsActive;
    [NotCopied] private PlayerBuffDBEntity? buff;
    [NotCopied] private EPlayerBuffIconType iconType;
    [NotCopied] private int shownMinutes;

    private bool IsShortcut => iconType == EPlayerBuffIconType.InDoubleNewMatchMakingPanel && !buffIsActive;

    public void SetData(PlayerBuffDBEntity shown, EPlayerBuffIconType place)
    {
        buff = shown;
        iconType = place;
        // Forces a full update even if the new buff has as many minutes left as the old one.
        shownMinutes = -1;
        if (shown.excel is { } row) iconSprite.Sprite = StaticDataGetter.LoadPlayerBuffIcon(row.buffImageName);
        SetRemainTime();
    }

    public void SetRemainTime()
    {
        if (buff is null) return;
        // Rounded up after clamping: 61.2 minutes show as 62, an expired buff as 0, and anything
        // longer than 999 as 999.
        var minutes = (int)Math.Ceiling(Math.Clamp((buff.EndTime - TimeControl.GetNowTime()).TotalMinutes, 0, MostMinutes));
        if (minutes == shownMinutes) return;
        shownMinutes = minutes;
        buffIsActive = minutes > 0;
        remainTimeTxt.Content = $"{minutes}";
        // Full from an hour upwards, half at 30 minutes.
        countDownImg.FillAmount = Math.Min(1, minutes / 60f);
        Object.Active = buffIsActive || IsShortcut;
        countDownImg.Object.Active = remainTimeTxt.Object.Active = buffIsActive;
        GoToBackPackButton.Active = IsShortcut;
    }

    public void OnPointerDown(PointerEvent e)
    {
        // In the backpack the icon ignores holding, and a shortcut reacts to the click instead.
        if (iconType == EPlayerBuffIconType.InBackPack || IsShortcut) return;
        Screens.PopupDirectly<PlayerBuffInfoPanel>(showWithTransparentPanel: true);
    }

    public void OnPointerUp(PointerEvent e) => Screens.ClosePopupDirectly<PlayerBuffInfoPanel>();

    public void OnPointerClick(PointerEvent e)
    {
        if (IsShortcut) LobbyFeatures.Open(SystemConstraintExcelManager.backpackID);
    }

    protected override void OnFrame() => SetRemainTime();
}

public enum EPlayerBuffIconType
{
    InMain = 0,
    InBackPack = 1,
    InDoubleNewMatchMakingPanel = 2,
}
