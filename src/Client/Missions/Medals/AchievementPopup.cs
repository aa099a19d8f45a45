/*
 * Switches between the achievement list and the medal wall. Call SetData after opening the popup,
 * as it decides whose medals are shown and which page comes first. SetData and both tabs lead to
 * Open, which sets the toggles, shows one page and fills it. The current page is kept in openPage,
 * by which OnTabChanged tells a real change from a click on the open tab.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The player's achievements and their wall of medals; of another player only the wall.</summary>
public class AchievementPopup : UIPopupBase
{
    [Part] public MedalShowPanel medalShow = null!;
    [Part] public AchievementListSubPanel AchievementListSubPanel = null!;
    [Part] public Toggle tab_Achieve = null!;
    [Part] public Toggle tab_Medal = null!;
    [Part] public SceneObject redHint = null!;
    [NotCopied] private EAchievementSubType openPage = EAchievementSubType.None;

    /// <summary><c>null</c> while the popup shows the local player.</summary>
    [NotCopied] private Dictionary<string, List<PlayerOwnedMedalDBEntity>>? othersMedals;

    public void SetData(Dictionary<string, List<PlayerOwnedMedalDBEntity>>? ownMedals, bool isMe)
    {
        // Another player's missing medals become an empty collection, because null would make the
        // wall show the local player's.
        othersMedals = isMe ? null : ownMedals ?? [];
        tab_Achieve.Object.Active = isMe;
        Open(isMe ? EAchievementSubType.AchievementList : EAchievementSubType.MedalIllustraion);
    }

    public void OnClick_Achieve() => OnTabChanged(tab_Achieve, EAchievementSubType.AchievementList);

    public void OnClick_Medal() => OnTabChanged(tab_Medal, EAchievementSubType.MedalIllustraion);

    public void OnClick_BackButton() => Screens.ClosePopupDirectly<AchievementPopup>();

    private void OnTabChanged(Toggle tab, EAchievementSubType page)
    {
        // The click may have switched the open page's tab off, so it is put back on.
        if (page == openPage) tab.IsOn = true;
        else if (tab.IsOn) Open(page);
    }

    private void Open(EAchievementSubType page)
    {
        var isList = page == EAchievementSubType.AchievementList;
        // Set before the toggles, so that a handler raised by them finds the page already open and
        // doesn't open it again.
        openPage = page;
        tab_Achieve.IsOn = isList;
        tab_Medal.IsOn = !isList;
        redHint.Active = !Player.IsAchievementAllReceive();
        AchievementListSubPanel.ShowOrHide(isList);
        medalShow.Object.Active = !isList;
        if (isList) AchievementListSubPanel.RefreshData();
        else medalShow.SetData(othersMedals ?? Player.GetNowActiveMedal());
    }
}
