namespace ZarnGame;

/// <summary>The server has formed a room: remembers it and the deck, and enters it.</summary>
public sealed class StartMatchmakingEventHandler : TemplateEventHandler<StartMatchmakingEvent>
{
    protected override void Handle(StartMatchmakingEvent incomeEvent)
    {
        MatchMakingEventListener.IsWaitingEvent = connectionController.isMatching = false;
        if (incomeEvent.roomSetting is not { } room)
        {
            MatchSearch.End();
            return;
        }
        var account = Player.playerDBEntity!;
        account.RoomID = room.battleSetting.roomId;
        if (room.battleSetting.CountsForAccount && room.battleSetting.playerInfoList.FindLast(info => info.playerAccountId == account.PlayerKey) is { } own)
        {
            Player.playerLastBattleDeck = new LastBattleDeckDBEntity(own.playerDeck);
        }
        MatchSearch.OpenPopup?.DisableCancelMatchButton();
        new EnterBattleRoomRequestAndResponseHandler(room, account.PlayerKey).Send();
    }
}
