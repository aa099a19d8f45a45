/*
 * Captions a leaderboard tab for its board and event hero, and passes the tab itself to the
 * callback from SetData when it is pressed.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

public class TabInFairFightLeaderboard : Tab
{
    public Image? heroIcon;

    [NotCopied] public ELeaderBoardTarget tabType;
    [NotCopied] private Action<TabInFairFightLeaderboard>? onPressCallback;

    public void SetData(Action<TabInFairFightLeaderboard> onPress, ELeaderBoardTarget board, PvPFairFightEventMainDBEntity? occurrence)
    {
        onPressCallback = onPress;
        tabType = board;
        // Without an occurrence the lookup uses -1. If no hero is found, the caption gets an empty
        // name and the icon keeps its sprite.
        var hero = BaseCardExcelManager.Instance.GetDataByID(occurrence?.thisRoundSpecificCharID ?? -1);
        SetText(Localizer.GetTextOrName("FairFight_LeaderboardPopup", $"{board}", hero?.cardName ?? ""));
        if (heroIcon != null && hero is not null) heroIcon.Sprite = StaticDataGetter.LoadRoleToken(hero.id, "");
    }

    public override void Activate(bool isActivated, bool playSound)
    {
        base.Activate(isActivated, playSound);
        mText!.Color = isActivated ? SKColors.White : Palette.Lilac;
    }

    public void OnPress() => onPressCallback?.Invoke(this);
}
