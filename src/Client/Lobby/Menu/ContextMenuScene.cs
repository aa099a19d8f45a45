/*
 * Opens the context menu for a made-up friend, first left of the middle and then near a corner, so
 * that the buttons land on either side of the point.
 */
using System.Numerics;
using Engine;
using static ZarnGame.Client.SubMenuButtonType;

namespace ZarnGame.Client;

/// <summary>The context menu of a friend who is in a battle, on both sides of the screen.</summary>
public sealed class ContextMenuScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        var friend = new SmallPlayerData { playerKey = "7", tinyData = new() { playerStatus = PeerCurrentStatus.InBattle, haveNewMessage = true } };
        // The standard checks look the key up in friendStatus; without this record Chat and
        // Unfriend, for example, would be hidden.
        Player.friendStatus![friend.playerKey] = friend;
        // The empty callback replaces each entry's real action, so a click has no effect beyond
        // closing the menu.
        List<SubMenuButton> entries =
        [
            .. new[] { SubMenuButtonType.Battle, FairBattle, WatchBattle, Chat, Information, Unfriend }
                .Select(type => SubPanelManager.Instance.GetButtonStruct(type, friend, overrideCallBack: static _ => { })!),
        ];
        Open(0.3f, 0.5f);
        Step("in a corner", () =>
        {
            Manager.ClearStack_ForceVer();
            Open(0.98f, 0.99f);
        });

        void Open(float x, float y) => ClickPlayerSubPanel.Open(entries, new Vector2(x * World.Current.Screen.Width, y * World.Current.Screen.Height));
    }
}
