/*
 * Takes the player from a search into the battle room. An event without a room ends the search;
 * otherwise the flow is marked as entering, the room is stored on the account, and the request to
 * enter is sent.
 */
namespace ZarnGame.Client;

/// <summary>The server has formed a room: remembers it and the deck, and enters it.</summary>
public sealed class StartMatchmakingEventHandler : TemplateEventHandler<StartMatchmakingEvent>
{
    public static void RememberRoom(BattleSetting setting)
    {
        var account = Player.playerDBEntity!;
        account.RoomID = setting.roomId;
        // The last used deck changes only for battles that count, and only if the player is in the
        // list.
        if (setting.CountsForAccount && setting.playerInfoList.FindLast(info => info.playerAccountId == account.PlayerKey) is { } own)
        {
            Player.playerLastBattleDeck = new LastBattleDeckDBEntity(own.playerDeck);
        }
    }

    protected override void Handle(StartMatchmakingEvent incomeEvent)
    {
        if (incomeEvent.roomSetting is not { } room)
        {
            MatchSearch.End();
            return;
        }
        BattleFlow.Instance.Enter();
        RememberRoom(room.battleSetting);
        // There is no popup when the search ran behind the transparent bar.
        MatchSearch.OpenPopup?.DisableCancelMatchButton();
        new EnterBattleRoomRequestAndResponseHandler(room, Player.playerDBEntity!.PlayerKey).Send();
    }
}
