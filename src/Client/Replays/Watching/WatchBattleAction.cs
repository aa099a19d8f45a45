/*
 * Looks up the battle of the menu's player, whose handler then enters it.
 */
namespace ZarnGame.Client;

internal sealed class WatchBattleAction : SubMenuAction
{
    public override SubMenuButtonType Type => SubMenuButtonType.WatchBattle;

    public override void Run(SubMenuButton button) => new GetInspectRoomRequestAndResponseHandler(button.smallPlayerData!.playerKey).Send();
}
