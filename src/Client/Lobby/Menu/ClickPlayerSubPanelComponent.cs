/*
 * Init builds a fixed choice of entries for one player, and Click opens them as a menu at the
 * pointer; before Init, Click does nothing.
 */
using static ZarnGame.Client.SubMenuButtonType;

namespace ZarnGame.Client;

/// <summary>The standard context menu of a player in a list.</summary>
public class ClickPlayerSubPanelComponent
{
    public List<SubMenuButton>? controlButtons { get; private set; }

    public void Init(SmallPlayerData smallData) =>
        controlButtons = SubPanelManager.Instance.GetButtons(smallData, AddFriend, SubMenuButtonType.Battle, FairBattle, WatchBattle, Chat, Information);

    public void Click()
    {
        if (controlButtons is not null) ClickPlayerSubPanel.Open(controlButtons);
    }
}
